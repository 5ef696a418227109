import type { ViewStyle } from 'react-native'
import { dip } from '../../platform/device'
import { COLORS } from '../../ui/colors'

/** A bar down the right edge of a button: something is set behind it. */
export const activeMark: ViewStyle = { borderRightWidth: dip(10), borderRightColor: COLORS.lightRed }
