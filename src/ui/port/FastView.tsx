/*
 * Natively a plain `View`, narrowed to the props that the browser's element takes too.
 */
import type { ComponentType } from 'react'
import { View } from 'react-native'
import type { FastViewProps } from './FastViewProps'

export const FastView: ComponentType<FastViewProps> = View
