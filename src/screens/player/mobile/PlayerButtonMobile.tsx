import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { PlayerButtonName } from '@/player/keys/playerButtonId'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'
import { styleHelpers } from '@/ui/styleHelpers'
import { CustomizableButtonMobile } from './CustomizableButtonMobile'

interface PlayerButtonMobileProps {
  name: PlayerButtonName
  /** For a screen reader. */
  label?: string | undefined
  iconName?: IconName
  icon?: ReactNode
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  onPress(): void
}

/** A button of the touch player's bottom row. */
export const PlayerButtonMobile = ({
  name,
  label,
  iconName,
  icon,
  disabled,
  style,
  onPress,
}: PlayerButtonMobileProps) => (
  <CustomizableButtonMobile
    style={[styles.button, disabled && styleHelpers.disabledButton, style]}
    disabled={disabled}
    onPress={onPress}
    testID={`player-${name}`}
    aria-label={label}
  >
    {iconName ? <Icon name={iconName} style={styles.icon} /> : icon}
  </CustomizableButtonMobile>
)

const styles = StyleSheet.create({
  // 38 points and the gap around them, all of which takes touches.
  button: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
})
