import type { ComponentType } from 'react'
import { navigationServices } from '../navigation/navigationServices'
import { Screens } from '../navigation/Screens'

export interface DevtoolsItemParams {
  title: string
  Component: ComponentType
}

/** A tool opened out of another one takes its place: a step back leads to the list. */
export const openDevtool = ({ title, Component }: DevtoolsItemParams): void =>
  navigationServices.navigate(Screens.DevtoolsItemScreen, { title, Component })
