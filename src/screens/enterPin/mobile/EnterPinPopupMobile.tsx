import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { getLabelsByType } from '@/parental/pin/pinTexts'
import { PinPopupTypes } from '@/parental/pinConstants'
import { useBackButton } from '@/platform/back/useBackButton'
import { isPhone, isTablet, useMobileScreenDimensions } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { PIN_PARENTAL_GROUP_SCALE, PIN_SUB_TITLE_SCALE, PIN_TITLE_SCALE } from '@/ui/textScales'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { CloseButton } from '@/widgets/popups/CloseButton'
import { PopupCard } from '@/widgets/popups/PopupCard'
import { type EnterPinPopupProps, enterPinPopupWrapper } from '../enterPinPopupWrapper'
import { cancelPinEntry, usePinCallbacks } from '../hooks/usePinCallbacks'
import { PinSubtitle } from '../PinSubtitle'
import { CodeContainer } from './CodeContainer'

const cancelOnBack = () => {
  cancelPinEntry()
  return true
}

const EnterPinPopup = ({ route, onPinEntered, wrongPinBlock, minutes }: EnterPinPopupProps) => {
  const { type, subType, newPin, parentalRating } = route.params ?? {}
  const { title, subtitle } = getLabelsByType(type, subType)
  const theme = getRootTheme()
  const font = (scale: number) => font400(theme.fontSize * scale, theme.textColor)
  const onConfirm = usePinCallbacks()
  const screen = useMobileScreenDimensions()
  // Over the player of a turned phone the keyboard leaves some 170 points.
  const isLow = isPhone && screen.width > screen.height
  // The opener must hear of it: a player would go on waiting for the PIN.
  useBackButton(cancelOnBack, [], { skip: type !== PinPopupTypes.Access })

  return (
    <PopupCard theme={theme} style={[styles.card, isLow && styles.lowCard]}>
      <View style={[styles.part, isLow && styles.half]}>
        <FastText style={[styles.title, font(PIN_TITLE_SCALE)]}>{title}</FastText>
        <PinSubtitle
          title={title}
          text={subtitle}
          textStyle={font(PIN_SUB_TITLE_SCALE)}
          subType={subType}
          parentalRating={parentalRating}
          ratingStyle={font(PIN_PARENTAL_GROUP_SCALE)}
        />
      </View>
      <View style={[styles.part, isLow && styles.half]}>
        <CodeContainer {...{ type, newPin, onPinEntered, wrongPinBlock, minutes, theme, title, onConfirm }} />
      </View>
      <CloseButton
        onPress={cancelPinEntry}
        label={i18n.t('page.Pincode.back')}
        style={styles.close}
        testID="closePinPopup"
      />
    </PopupCard>
  )
}

export const EnterPinPopupMobile = enterPinPopupWrapper(EnterPinPopup)

const styles = StyleSheet.create({
  card: {
    maxWidth: isTablet ? 620 : 380,
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 24,
    paddingTop: isTablet ? 48 : 32,
    paddingBottom: isTablet ? 24 : 12,
  },
  lowCard: { flexDirection: 'row', maxWidth: 760, gap: 16, paddingTop: 8, paddingBottom: 8, paddingEnd: 48 },
  part: { width: '100%', alignItems: 'center', gap: 8 },
  half: { flex: 1 },
  title: { textAlign: 'center', marginHorizontal: 12 },
  close: { top: 0, right: 0 },
})
