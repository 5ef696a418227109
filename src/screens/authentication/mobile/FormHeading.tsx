import { StyleSheet, View } from 'react-native'
import { FastText } from '@/ui/FastText'
import type { Theme } from '@/ui/theme/Theme'
import { getMobileTextStyles } from '../textStyles'

interface FormHeadingProps {
  theme: Theme
  title: string | undefined
  subtitle: string | undefined
}

export const FormHeading = ({ theme, title, subtitle }: FormHeadingProps) => {
  const texts = getMobileTextStyles(theme)
  return (
    <View style={styles.heading}>
      <FastText style={texts.title}>{title}</FastText>
      <FastText style={texts.text}>{subtitle}</FastText>
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { gap: 8, marginBottom: 16 },
})
