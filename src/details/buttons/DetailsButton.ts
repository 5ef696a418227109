import type { DimensionValue } from 'react-native'
import type { IconName } from '@/ui/icons/icons'

export enum DetailsButtonsTypes {
  single = 'single',
  grouped = 'grouped',
}

/** In the order in which the buttons are shown. */
export enum DetailsButtons {
  purchase = 'purchase',
  rent = 'rent',
  watch = 'watch',
  startOver = 'startOver',
  record = 'record',
  allEpisodes = 'allEpisodes',
  back = 'back',
}

interface ButtonFields {
  title: string | undefined
  iconName?: IconName
  iconSize?: { width: number; height: number }
  iconColor?: string | ((isFocused: boolean, defaultColor: string) => string)
  /** The button shows a spinner while a returned promise is pending. */
  onPress?: () => void | Promise<void>
  disabled?: boolean
  /** It takes something away, so it is never the highlighted one. */
  isRemoval?: boolean
  width?: DimensionValue
}

export interface SingleButtonData extends ButtonFields {
  type: DetailsButtonsTypes.single
}

export interface GroupedButtonData extends ButtonFields {
  type: DetailsButtonsTypes.grouped
  /** A press opens the children in place. Only on television. */
  shouldShowChildren: boolean
  children?: SingleButtonData[]
}

export type ButtonData = SingleButtonData | GroupedButtonData

export type ButtonsData = Partial<Record<DetailsButtons, ButtonData>>
