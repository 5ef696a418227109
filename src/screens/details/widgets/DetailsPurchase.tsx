import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { DETAILS_EXPIRATION_TIME_SCALE, DETAILS_PURCHASE_SCALE } from '@/ui/textScales'
import { PurchaseNotAllowed } from '@/widgets/PurchaseNotAllowed'
import { getFormatedExpirationTime, getOfferText, isPurchaseRefused } from './purchaseTexts'
import { INLINE_GAP, type WidgetProps, widgetStyles } from './widgetLayout'

/** The state of a rental or purchase, above the buttons. Its rows use `gap`, so they mirror in right-to-left languages. */
export const DetailsPurchase = observer(({ theme }: WidgetProps) => {
  const textStyle = [font400(theme.fontSize * DETAILS_PURCHASE_SCALE, theme.textColor), widgetStyles.shrinking]
  if (detailsStore.hasFailed)
    return <FastText style={[textStyle, styles.row]}>{i18n.t('page.Settings.loadFailed')}</FastText>
  const purchase = detailsStore.metadata?.purchase
  if (!purchase || !detailsStore.buttonsData) return null
  const isExpiring = purchase.isRented && Boolean(purchase.expirationTime)
  const timeLeft = getFormatedExpirationTime(purchase.expirationTime)
  const offer = getOfferText(purchase)
  const isRefused = isPurchaseRefused(purchase)
  if (!isExpiring && !purchase.isPurchasePending && !offer && !isRefused) return null

  return (
    <View style={[widgetStyles.row, widgetStyles.wrapping, styles.row]} testID="detailsPurchase">
      {isExpiring && (
        <View style={[styles.item, styles.expiry]}>
          <Icon name="clock" style={styles.clock} />
          {timeLeft && (
            <FastText style={font700(theme.fontSize * DETAILS_EXPIRATION_TIME_SCALE, COLORS.grayscale6)}>
              {timeLeft}
            </FastText>
          )}
        </View>
      )}
      {purchase.isPurchasePending && (
        <View style={styles.item}>
          <Icon name="infoV2" style={styles.info} />
          <FastText style={textStyle}>{i18n.t('page.ProgramDetails.pendingPurchaseConfirmation')}</FastText>
        </View>
      )}
      {offer ? <FastText style={textStyle}>{offer}</FastText> : null}
      {isRefused && <PurchaseNotAllowed theme={theme} />}
    </View>
  )
})

const square = (tv: number, mobile: number) => ({
  width: isTV ? dip(tv) : mobile,
  height: isTV ? dip(tv) : mobile,
  flexShrink: 0,
})

const styles = StyleSheet.create({
  row: { marginBottom: isTV ? dip(24) : 12 },
  item: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', gap: 0.75 * INLINE_GAP },
  expiry: {
    paddingHorizontal: INLINE_GAP,
    paddingVertical: 0.4 * INLINE_GAP,
    borderRadius: dip(4),
    backgroundColor: COLORS.dangerColor,
  },
  clock: square(24, 14),
  info: { ...square(32, 18), tintColor: COLORS.light70 },
})
