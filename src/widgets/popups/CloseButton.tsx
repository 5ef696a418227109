import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { i18n } from '@/localization/i18n'
import { COLORS } from '@/ui/colors'
import { Icon } from '@/ui/icons/Icon'

interface CloseButtonProps {
  onPress: (() => void) | undefined
  /** Width and height of the cross. The touch target is always 44 points. */
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
  /** For screen readers, where the cross does something else than to close. */
  label?: string | undefined
  testID?: string
}

/** The cross in the top right corner of a popup on phones and tablets. */
export const CloseButton = ({
  onPress,
  size = 16,
  color = COLORS.light30,
  style,
  label = i18n.t('common.close'),
  testID = 'closeButton',
}: CloseButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={() => onPress?.()}
    style={[styles.target, style]}
    testID={testID}
  >
    <Icon name="close" style={{ width: size, height: size, tintColor: color }} />
  </Pressable>
)

const styles = StyleSheet.create({
  target: {
    position: 'absolute',
    top: 4,
    right: 4,
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
