import type { EnrichedDevice } from '@integration'
import type { ReactElement } from 'react'
import type { ImageStyle } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { COLORS } from '@/ui/colors'
import { isDrovi } from '@/ui/theme/isDrovi'
import type { Theme } from '@/ui/theme/Theme'

export interface DeviceListProps {
  devices: readonly EnrichedDevice[]
  theme: Theme
  /** Phones and tablets: scrolls away with the devices, as large text would leave them no room. */
  header?: ReactElement
}

export const openDeviceRemoval = (device: EnrichedDevice): void =>
  navigationServices.navigate(Screens.DeleteDeviceModalScreen, { device })

export const getTrashStyle = (size: number): ImageStyle => ({
  width: size,
  height: size,
  tintColor: isDrovi() ? COLORS.red : COLORS.grayscale6,
})

/** Phones and tablets: the colour that overrides the theme's, if any. */
export const getDeviceTextsColor = (): string | undefined => (isDrovi() ? COLORS.grayscale6 : undefined)
