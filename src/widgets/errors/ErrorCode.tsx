import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isTV, safeAreaBottom } from '@/platform/device'
import { addAlpha, COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'

export const ErrorCode = ({ errorCode, theme }: { errorCode: string | number | undefined; theme: Theme }) =>
  errorCode ? (
    <FastText style={[font400(theme.fontSize, addAlpha(theme.textColor ?? COLORS.grayscale6, 0.5)), styles.line]}>
      {`${i18n.t('page.Error.errorCode') || 'Error code'}: ${errorCode}`}
    </FastText>
  ) : null

const styles = StyleSheet.create({
  line: { position: 'absolute', left: isTV ? dip(100) : 20, bottom: isTV ? dip(100) : 30 + safeAreaBottom },
})
