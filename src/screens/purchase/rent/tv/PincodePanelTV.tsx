/*
 * Asks for the purchase PIN on television and shows the paying card below the code box.
 * usePurchasePincode does the checking and reports back through its flags, while this panel turns
 * them into one error row and a disabled box.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { PURCHASE_TITLE_SCALE } from '@/ui/textScales'
import { CodeBox } from '../../../enterPin/tv/CodeBox'
import { ErrorRow } from '../../../enterPin/tv/ErrorRow'
import { usePurchasePincode } from '../hooks/usePurchasePincode'
import type { PincodePanelProps } from '../rentProps'
import { getCardLine } from '../rentTexts'

export const PincodePanelTV = observer(({ theme, onPinSuccess }: PincodePanelProps) => {
  const { fontSize, textColor } = theme
  // What remains after these names, the reset trigger and the two code handlers, is spread onto
  // CodeBox. A field added to the hook ends up there too unless it is taken out here.
  const { creditCardLastDigits, isWrongPin, isBusy, lockText, ...codeBox } = usePurchasePincode(onPinSuccess)
  // The lock text comes first, since a lock also disables the box.
  const errorText = lockText ?? (isWrongPin ? i18n.t('page.Purchase.incorrectPin') : undefined)
  return (
    <View style={styles.panel}>
      <FastText style={font700(fontSize * PURCHASE_TITLE_SCALE, textColor)}>
        {i18n.t('page.Purchase.enterPurchasePin')}
      </FastText>
      <ErrorRow text={errorText} style={font400(35, textColor)} />
      <CodeBox theme={theme} disabled={isBusy || Boolean(lockText)} {...codeBox} />
      <View style={styles.notes}>
        {creditCardLastDigits ? (
          <FastText style={font700(fontSize, textColor)}>{getCardLine(creditCardLastDigits)}</FastText>
        ) : null}
        <FastText style={font400(fontSize, textColor)}>{i18n.t('page.Purchase.willBeAutomaticallyRent')}</FastText>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  panel: { alignItems: 'center', marginTop: dip(70) },
  notes: { alignItems: 'center', marginTop: dip(30) },
})
