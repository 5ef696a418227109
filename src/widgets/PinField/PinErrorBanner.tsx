import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { Icon } from '@/ui/icons/Icon'

interface PinErrorBannerProps {
  /** Without a text only the banner's place is kept, so that nothing moves when it appears. */
  text: string | undefined
  font: TextStyle
  iconSize: number
  iconColor: string
  /** The style of the area that holds the banner. */
  style?: StyleProp<ViewStyle>
}

/** Beside a `PinField`: why the PIN was refused. */
export const PinErrorBanner = ({ text, font, iconSize, iconColor, style }: PinErrorBannerProps) => (
  <View style={style} role="alert">
    {text ? (
      <View style={styles.banner}>
        <Icon name="closeCircle" style={{ width: iconSize, height: iconSize, tintColor: iconColor }} />
        <FastText style={[styles.text, font]}>{text}</FastText>
      </View>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 4,
    backgroundColor: COLORS.dangerColor,
  },
  text: { flexShrink: 1 },
})
