/*
 * Picks the indicator for the platform once, when the module loads.
 */
import { isTV } from '@/platform/device'
import { SeekIndicatorMobile } from './SeekIndicatorMobile'
import { SeekIndicatorTV } from './SeekIndicatorTV'

export const SeekIndicator = isTV ? SeekIndicatorTV : SeekIndicatorMobile
