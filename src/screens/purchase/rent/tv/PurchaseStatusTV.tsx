/*
 * Shows on television how a rent stands and offers a Back button that leaves the purchase.
 * RentSteps also renders it in the redirect state, after the viewer has come back from the payment
 * page. It then has neither icon nor description, but the button is there for the remote control
 * to focus.
 */
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { PURCHASE_STATUS_DESCRIPTION_SCALE, PURCHASE_STATUS_SUBTEXT_SCALE } from '@/ui/textScales'
import { BackButton } from '../../BackButton'
import { leavePurchaseScreen } from '../../leavePurchaseScreen'
import type { PurchaseStatusProps } from '../rentProps'
import { getPurchaseStatusText } from '../rentTexts'

/**
 * Kept outside the component, so each render passes the same object.
 */
const BACK_BUTTON_ID = { group: 'PurchaseStatus', id: 'back' }

export const PurchaseStatusTV = ({ theme, state, errorCode }: PurchaseStatusProps) => {
  const { iconName, description, bottomSubText } = getPurchaseStatusText(state, errorCode)
  const font = (scale: number) => [styles.centred, font400(theme.fontSize * scale, theme.textColor)]
  return (
    <View style={styles.panel} role="alert">
      <View style={styles.icon}>{iconName ? <Icon name={iconName} style={styles.icon} /> : null}</View>
      <View style={styles.description}>
        <FastText style={font(PURCHASE_STATUS_DESCRIPTION_SCALE)}>{description}</FastText>
      </View>
      <BackButton
        theme={theme}
        title={i18n.t('page.PurchaseStatus.back')}
        focusableId={BACK_BUTTON_ID}
        onPress={leavePurchaseScreen}
      />
      {bottomSubText ? (
        <FastText style={[styles.subText, font(PURCHASE_STATUS_SUBTEXT_SCALE)]}>{bottomSubText}</FastText>
      ) : null}
    </View>
  )
}

/**
 * The icon and description boxes have fixed sizes, so the button stays in place when they are
 * empty. The automatic top margin pushes the error detail to the bottom of the panel.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', paddingVertical: dip(120) },
  icon: { width: dip(100), height: dip(100) },
  description: { width: dip(656), height: dip(178), justifyContent: 'center' },
  centred: { textAlign: 'center' },
  subText: { marginTop: 'auto', maxWidth: dip(760), opacity: 0.7 },
})
