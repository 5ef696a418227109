/*
 * Shows a title, a subtitle, a link and its QR code above a back button, all taken from the
 * route's parameters. Off television the link can also be pressed to open it here. The television
 * variant is the same component wrapped in focus handling.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { Screens } from '@/navigation/Screens'
import { useRouteParams } from '@/navigation/useRouteParams'
import { deviceSelect, dip, isTV } from '@/platform/device'
import { openLink, removeHttpPrefix } from '@/platform/links/openLink'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { QRCode } from '@/ui/QRCode'
import { REDIRECT_LINK_SCALE, REDIRECT_SUBTITLE_SCALE, REDIRECT_TITLE_SCALE } from '@/ui/textScales'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { BackButton } from './BackButton'
import { leavePurchaseScreen, MODAL_FOCUS_OPTIONS } from './leavePurchaseScreen'

/**
 * Defined outside the component so that every render passes the same object.
 */
const BACK_BUTTON_ID = { group: 'RedirectScreen', id: 'back' }

/** Shows a link as text and as a QR code, for finishing something on another device. */
const Redirect = () => {
  // There is no fallback for the parameters as a whole, so the route must be opened with them.
  // Without `onBack`, the button leaves the purchase screen.
  const { link, title, subtitle, onBack = leavePurchaseScreen } = useRouteParams<'RedirectScreen'>()
  const theme = getRootTheme()
  const { fontSize, textColor, backgroundColor } = theme
  // Built once and placed either bare or inside the pressable. The prefix is removed from the
  // visible text only: `openLink` and the QR code get the full link.
  const address = (
    <FastText numberOfLines={3} style={[styles.link, font700(fontSize * REDIRECT_LINK_SCALE, textColor)]}>
      {removeHttpPrefix(link)}
    </FastText>
  )
  return (
    <ScrollView style={{ backgroundColor }} contentContainerStyle={styles.content}>
      <FastText style={[styles.title, font700(fontSize * REDIRECT_TITLE_SCALE, textColor)]}>{title}</FastText>
      <FastText style={[styles.subtitle, font400(fontSize * REDIRECT_SUBTITLE_SCALE, textColor)]}>{subtitle}</FastText>
      {isTV ? (
        address
      ) : (
        // A phone can't scan its own screen.
        <Pressable role="link" onPress={() => openLink(link)} style={styles.linkTarget}>
          {address}
        </Pressable>
      )}
      <QRCode code={link} size={190} style={styles.code} />
      <BackButton
        theme={theme}
        title={i18n.t('page.Redirect.back')}
        focusableId={BACK_BUTTON_ID}
        onPress={onBack}
        style={styles.back}
      />
    </ScrollView>
  )
}

/**
 * Chosen once when the module loads. On phones and tablets this name holds the bare component,
 * without focus handling.
 */
export const RedirectScreenTV = isTV ? withFocus(Redirect, Screens.RedirectScreen, MODAL_FOCUS_OPTIONS) : Redirect

export { RedirectScreenTV as RedirectScreen }

/**
 * The link is underlined only where it can be pressed, and its target is at least 44 high even if
 * the address takes a single line.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingBottom: 24,
    paddingHorizontal: deviceSelect({ tv: dip(96), tablet: 84, phone: 24 }),
  },
  title: { marginTop: dip(194), textAlign: 'center' },
  subtitle: { marginTop: dip(15), textAlign: 'center' },
  linkTarget: { maxWidth: '100%', minHeight: 44 },
  link: { marginTop: dip(14), maxWidth: '100%', textAlign: 'center', textDecorationLine: isTV ? 'none' : 'underline' },
  code: { marginTop: dip(60) },
  back: { marginTop: dip(80) },
})
