import { type EnrichedDevice, stores } from '@integration'
import { type FlexAlignType, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native'
import { formatDateTime } from '@/localization/formatDateTime'
import { i18n } from '@/localization/i18n'
import type { TextKey } from '@/localization/TextKey'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { DEVICE_MGMT_DESCRIPTION_SCALE, DEVICE_MGMT_SECONDARY_TEXT_SCALE } from '@/ui/textScales'
import { isDrovi } from '@/ui/theme/isDrovi'
import type { Theme } from '@/ui/theme/Theme'

interface DeviceMetasProps {
  device: EnrichedDevice
  theme: Theme
  alignItems?: FlexAlignType
  iconStyle?: StyleProp<ImageStyle>
  isFocused?: boolean
  /** Overrides every text colour. */
  textsColor?: string | undefined
}

const withDate = (label: TextKey, timeMs: number | undefined) =>
  timeMs && timeMs > 0 ? `${i18n.t(label)} ${formatDateTime(timeMs, 'dayMonthYear')}` : undefined

export const useDevice = ({ device, theme, isFocused, textsColor }: DeviceMetasProps) => {
  const color = textsColor ?? (isFocused || isDrovi() ? theme.btnTextColor : theme.textColor)
  // The accent can be the very colour of a focused row.
  const accent = isFocused ? color : theme.selectedColor
  const streamingColor = textsColor ?? (isDrovi() ? COLORS.red : accent)
  const lineSize = theme.fontSize * DEVICE_MGMT_SECONDARY_TEXT_SCALE
  const firstLineFont = isTV ? font400 : font600
  const dimmed = !isFocused && styles.dimmed
  return {
    title: device.deviceBrandName || device.name,
    /** The device in the viewer's hand, or in front of them. */
    isOwn: device.udid !== undefined && device.udid === stores.appParamsStore.currentDevice.udid,
    tickColor: streamingColor,
    firstLine: device.isStreaming
      ? i18n.t('page.DeleteDevice.nowStreaming')
      : withDate('page.DeleteDevice.lastActivityTime', device.lastActivityTime),
    secondLine: withDate('page.DeleteDevice.activatedOn', device.activatedOn),
    titleStyle: font600(theme.fontSize * DEVICE_MGMT_DESCRIPTION_SCALE, color),
    firstLineStyle: device.isStreaming
      ? firstLineFont(lineSize, streamingColor)
      : [firstLineFont(lineSize, color), dimmed],
    secondLineStyle: [font400(lineSize, color), dimmed],
  }
}

export const DeviceMetas = (props: DeviceMetasProps) => {
  const { title, isOwn, tickColor, firstLine, secondLine, titleStyle, firstLineStyle, secondLineStyle } =
    useDevice(props)
  return (
    <View style={[styles.block, { alignItems: props.alignItems }]}>
      <View style={styles.titleLine}>
        {props.device.isStreaming && <Icon name="play" style={[styles.play, props.iconStyle]} />}
        <FastText style={titleStyle} numberOfLines={1}>
          {title}
        </FastText>
        {isOwn && <Icon name="tick" style={[styles.tick, { tintColor: tickColor }]} />}
      </View>
      {firstLine ? <FastText style={firstLineStyle}>{firstLine}</FastText> : null}
      {secondLine ? <FastText style={secondLineStyle}>{secondLine}</FastText> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { flexShrink: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: dip(10) },
  play: isTV ? {} : { width: 10, height: 14 },
  tick: isTV ? { width: dip(32), height: dip(32) } : { width: 20, height: 20 },
  dimmed: { opacity: 0.6 },
})
