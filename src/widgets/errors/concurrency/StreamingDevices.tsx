import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { styleHelpers } from '@/ui/styleHelpers'
import type { Theme } from '@/ui/theme/Theme'
import type { ConcurrencyModalProps } from './useConcurrencyErrorModal'

type StreamingDevicesProps = Omit<ConcurrencyModalProps, 'onPress' | 'onClose'> & { theme: Theme }

/** The household's limit, and the devices that use it up. */
export const StreamingDevices = ({ theme, concurrencyLimit, deviceCount, deviceNames }: StreamingDevicesProps) => {
  const { fontSize, textColor, selectedColor } = theme
  const textSize = isTV ? fontSize * 2 : fontSize
  const arrowSize = isTV ? fontSize / 1.75 : fontSize * 1.3
  return (
    <>
      <FastText style={[font400(textSize, textColor), styles.text]}>
        {i18n.t('page.Error.Player.concurrency.limitMessage', { limit: concurrencyLimit })}
      </FastText>
      <View style={[styleHelpers.inlineCentered, styles.count]}>
        <Icon name="filledArrowRight" style={{ width: arrowSize, height: arrowSize, tintColor: selectedColor }} />
        <FastText style={font400(textSize, selectedColor)}>
          {`${deviceCount} ${i18n.t('page.Error.Player.concurrency.currentlyStreamingMessage') ?? ''}`}
        </FastText>
      </View>
      <FastText style={[font400(textSize, textColor), styles.text, styles.names]} numberOfLines={isTV ? 2 : 0}>
        {deviceNames}
      </FastText>
    </>
  )
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  count: { marginTop: isTV ? dip(25) : 20, gap: isTV ? dip(16) : 6 },
  names: { marginTop: 4 },
})
