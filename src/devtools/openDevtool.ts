import type { ComponentType } from 'react'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'

/** What the item screen shows. */
export interface Devtool {
  title: string
  /** Rendered without props. */
  Component: ComponentType
}

/** A tool opened from another tool replaces it, so Back leads to the list. */
export const openDevtool = ({ title, Component }: Devtool): void =>
  navigationServices.navigate(Screens.DevtoolsItemScreen, { title, Component })
