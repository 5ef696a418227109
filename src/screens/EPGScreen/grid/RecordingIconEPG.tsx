/*
 * Draws a recording icon in the recording colour, at a size that suits its shape and the platform.
 */
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { dip, isTV } from '@/platform/device'
import type { RecordIconName } from '@/programmes/recordIcons'
import { COLORS } from '@/ui/colors'
import { Icon } from '@/ui/icons/Icon'

interface RecordingIconEPGProps {
  recordingIconName: RecordIconName
  style?: StyleProp<ImageStyle>
}

/**
 * The icon's name is also the key of its style, so a new name needs an entry below. The caller's
 * style comes last and wins.
 */
export const RecordingIconEPG = ({ recordingIconName, style }: RecordingIconEPGProps) => (
  <Icon name={recordingIconName} style={[styles[recordingIconName], style]} />
)

const height = isTV ? dip(22) : 10

const styles = StyleSheet.create({
  record: { height, width: height, tintColor: COLORS.recordRed },
  recordSeries: { height, width: isTV ? dip(40) : 18, tintColor: COLORS.recordRed },
})
