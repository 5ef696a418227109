import type { ViewStyle } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'

/** A red bar on a button's right edge, which shows that its setting is active. */
export const activeMark: ViewStyle = { borderRightWidth: dip(10), borderRightColor: COLORS.lightRed }
