import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'

export const MainInfo = ({ numberOfDevices }: { numberOfDevices: number }) => (
  <View style={styles.block}>
    <FastText style={styles.title}>{i18n.t('page.DeviceLimit.title')}</FastText>
    <FastText style={styles.description}>
      {i18n.t('page.DeviceLimit.descriptionStart')}{' '}
      <FastText style={styles.count}>
        {i18n.t('page.DeviceLimit.descriptionBody', { length: numberOfDevices })}
      </FastText>{' '}
      {i18n.t('page.DeviceLimit.descriptionEnd')}
      {i18n.t('page.DeviceLimit.info')}
    </FastText>
  </View>
)

const TEXT_SIZE = isTV ? 35 : 16

const styles = StyleSheet.create({
  block: { alignSelf: 'center', maxWidth: dip(1400), gap: dip(16), marginBottom: dip(32) },
  title: { ...font700(isTV ? 52 : 26, COLORS.grayscale6), textAlign: 'center' },
  description: { ...font400(TEXT_SIZE, COLORS.grayscale6), textAlign: 'center' },
  count: font700(TEXT_SIZE, COLORS.grayscale6),
})
