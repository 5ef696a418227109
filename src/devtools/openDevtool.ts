import type { ComponentType } from 'react'
import { navigationServices } from '../navigation/navigationServices'
import { Screens } from '../navigation/Screens'

/** What the item screen shows. */
export interface Devtool {
  title: string
  /** Drawn without any inputs. */
  Component: ComponentType
}

/** A tool opened out of another one takes its place: a step back leads to the list. */
export const openDevtool = ({ title, Component }: Devtool): void =>
  navigationServices.navigate(Screens.DevtoolsItemScreen, { title, Component })
