/*
 * Shows on phones and tablets how a rent stands when it is pending or has failed. It has no button
 * of its own, as RentModal around it provides the close button.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { PurchaseStatusProps } from '../rentProps'
import { getPurchaseStatusText } from '../rentTexts'
import { PopupText } from './PopupText'

export const PurchaseStatusMobile = ({ theme, state, errorCode }: PurchaseStatusProps) => {
  // The last text is empty for an error without a code, and its line is then skipped.
  const { iconName, description, bottomSubText } = getPurchaseStatusText(state, errorCode)
  return (
    <View style={styles.panel} role="alert">
      {iconName ? <Icon name={iconName} style={styles.icon} /> : null}
      <PopupText theme={theme} bold>
        {description}
      </PopupText>
      {bottomSubText ? <PopupText theme={theme}>{bottomSubText}</PopupText> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 10, marginTop: 28, marginBottom: 10 },
  icon: { width: 48, height: 48 },
})
