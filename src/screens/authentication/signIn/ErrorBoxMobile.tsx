import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/ui/colors'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'

interface ErrorBoxProps {
  text: string
  icon: IconName
  customStyles?: StyleProp<ViewStyle>
  linkText?: string | undefined
  onPressLink?: () => void
}

export const ErrorBoxMobile = ({ text, icon, customStyles, linkText, onPressLink }: ErrorBoxProps) => (
  <View style={[styles.box, customStyles]} role="alert">
    <Icon name={icon} style={styles.icon} />
    <Text style={styles.text}>
      {`${text} `}
      <Text style={styles.link} onPress={onPressLink} role="link">
        {linkText}
      </Text>
    </Text>
  </View>
)

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderRadius: 4,
    backgroundColor: COLORS.dangerColor,
    boxShadow: `0 2px 8px ${COLORS.dark40}`,
  },
  icon: { width: 24, height: 24 },
  text: { ...font400(12, COLORS.grayscale6), flex: 1 },
  link: { ...font700(12, COLORS.grayscale6), textDecorationLine: 'underline' },
})
