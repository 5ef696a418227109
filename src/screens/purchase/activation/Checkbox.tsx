import { useState } from 'react'
import {
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { DEFAULT_TEXT_SIZE, font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'

interface CheckboxProps {
  text?: string
  containerStyles?: StyleProp<ViewStyle>
  checkBoxStyles?: StyleProp<ViewStyle>
  iconStyles?: StyleProp<ImageStyle>
  textStyles?: StyleProp<TextStyle>
  onToggle?: (isTicked: boolean) => void
}

export const Checkbox = ({
  text,
  containerStyles,
  checkBoxStyles,
  iconStyles,
  textStyles,
  onToggle,
}: CheckboxProps) => {
  const [isTicked, setIsTicked] = useState(false)
  const toggle = () => {
    setIsTicked(!isTicked)
    onToggle?.(!isTicked)
  }
  return (
    <Pressable role="checkbox" aria-checked={isTicked} onPress={toggle} style={[styles.row, containerStyles]}>
      <View style={[styles.box, checkBoxStyles]}>
        {isTicked ? <Icon name="checkRounded" style={[styles.icon, iconStyles]} /> : null}
      </View>
      {text ? <FastText style={[styles.text, textStyles]}>{text}</FastText> : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  box: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: COLORS.grayscale6,
  },
  icon: { width: 12, height: 12 },
  text: font400(DEFAULT_TEXT_SIZE, COLORS.grayscale6),
})
