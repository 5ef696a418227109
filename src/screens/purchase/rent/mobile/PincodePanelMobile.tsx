import { StyleSheet, View } from 'react-native'
import { i18n } from '../../../../localization/i18n'
import { isTablet } from '../../../../platform/device'
import { getRentedAsset } from '../getRentedAsset'
import { useCardDigits } from '../hooks/useCardDigits'
import type { PincodePanelProps } from '../rentProps'
import { getAutomaticRentText, getCardLine } from '../rentTexts'
import { CodeContainer } from './CodeContainer'
import { PopupText } from './PopupText'

export const PincodePanelMobile = ({ theme, onPinSuccess }: PincodePanelProps) => {
  const cardDigits = useCardDigits()
  return (
    <View style={styles.panel}>
      <PopupText theme={theme}>{i18n.t('page.Purchase.enterPurchasePin')?.toUpperCase()}</PopupText>
      <CodeContainer theme={theme} onConfirm={onPinSuccess} />
      {cardDigits ? (
        <PopupText theme={theme} bold>
          {getCardLine(cardDigits)}
        </PopupText>
      ) : null}
      <PopupText theme={theme}>{getAutomaticRentText(getRentedAsset())}</PopupText>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { marginTop: 28, marginBottom: isTablet ? 28 : 10, gap: 4 },
})
