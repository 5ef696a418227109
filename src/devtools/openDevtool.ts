import type { ComponentType } from 'react'
import { navigationServices } from '../navigation/navigationServices'
import { Screens } from '../navigation/Screens'

interface Devtool {
  title: string
  /** Drawn without any inputs. */
  Component: ComponentType
}

/** By title: a route's parameters have to be plain data, and a view is none. */
const opened = new Map<string, ComponentType>()

export const findDevtool = (title: string): ComponentType | undefined => opened.get(title)

/** A tool opened out of another one takes its place: a step back leads to the list. */
export const openDevtool = ({ title, Component }: Devtool): void => {
  opened.set(title, Component)
  navigationServices.navigate(Screens.DevtoolsItemScreen, { title })
}
