/*
 * Combines the PIN entry with the line about the paying card for phones and tablets. onPinSuccess
 * goes straight to CodeContainer, which ignores typing until its promise has settled.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { isTablet } from '@/platform/device'
import { getRentedAsset } from '../getRentedAsset'
import { useCardDigits } from '../hooks/useCardDigits'
import type { PincodePanelProps } from '../rentProps'
import { getAutomaticRentText, getCardLine } from '../rentTexts'
import { CodeContainer } from './CodeContainer'
import { PopupText } from './PopupText'

export const PincodePanelMobile = observer(({ theme, onPinSuccess }: PincodePanelProps) => {
  // Can be undefined while no digits are known; the card line is then left out.
  const cardDigits = useCardDigits()
  return (
    <View style={styles.panel}>
      <CodeContainer theme={theme} note={getAutomaticRentText(getRentedAsset())} onConfirm={onPinSuccess} />
      {cardDigits ? (
        <PopupText theme={theme} bold>
          {getCardLine(cardDigits)}
        </PopupText>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  panel: { marginTop: 12, marginBottom: isTablet ? 28 : 10, gap: 4 },
})
