import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { deviceSelect, dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font300, font400, font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { SUBTITLE_SCALE, TITLE_SCALE } from '@/ui/textScales'
import type { OfflineErrorProps } from './useOfflineScreen'

interface OfflineErrorWrapperProps
  extends Pick<OfflineErrorProps, 'title' | 'description' | 'errorCodeText' | 'theme'> {
  /** The button. */
  children: ReactNode
}

/** The offline theme's base size is made for televisions. */
export const SIZE_FACTOR = deviceSelect({ tv: 1.2, tablet: 0.55, phone: 0.6 })

export const OfflineErrorWrapper = ({
  title,
  description,
  errorCodeText,
  theme,
  children,
}: OfflineErrorWrapperProps) => {
  const size = theme.fontSize * SIZE_FACTOR
  return (
    <View style={styles.card} testID="offlineError">
      <Icon name="noInternet" style={styles.icon} />
      <View style={styles.texts}>
        <FastText style={[font600(size * TITLE_SCALE, theme.textColor), styles.text]}>{title}</FastText>
        <FastText style={[font300(size * SUBTITLE_SCALE, theme.textColor), styles.text]}>{description}</FastText>
      </View>
      {children}
      {errorCodeText ? <FastText style={[font400(size, COLORS.light50), styles.code]}>{errorCodeText}</FastText> : null}
    </View>
  )
}

const ICON_SIZE = isTV ? dip(100) : 56

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: COLORS.light10,
    borderRadius: dip(12),
    ...(isTV
      ? { flexDirection: 'row', gap: dip(48), paddingHorizontal: dip(64), paddingVertical: dip(84) }
      : { width: '100%', maxWidth: 640, gap: 24, paddingHorizontal: 24, paddingTop: 40, paddingBottom: 64 }),
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE, opacity: 0.6 },
  texts: isTV ? { flex: 1, gap: dip(8) } : { gap: 10 },
  text: { textAlign: isTV ? 'left' : 'center' },
  code: { position: 'absolute', right: isTV ? dip(28) : 16, bottom: isTV ? dip(20) : 12 },
})
