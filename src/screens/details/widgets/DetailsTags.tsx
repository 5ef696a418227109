import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { deviceSelect, dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { DETAILS_TAG_SCALE } from '@/ui/textScales'
import { type WidgetProps, widgetStyles } from './widgetLayout'

export const Tag = ({ text, theme }: WidgetProps & { text: string }) => (
  <View style={styles.tag}>
    <FastText style={[font600(theme.fontSize * DETAILS_TAG_SCALE, theme.textColor), styles.text]}>{text}</FastText>
  </View>
)

export const DetailsTags = observer(({ theme }: WidgetProps) => {
  const tags = detailsStore.metadata?.tags
  if (!tags) return null
  return (
    <View style={[widgetStyles.row, widgetStyles.wrapping, styles.row]}>
      {Object.entries(tags).map(([name, text]) => (text ? <Tag key={name} text={text} theme={theme} /> : null))}
    </View>
  )
})

const HEIGHT = deviceSelect({ tv: dip(34), tablet: 19, phone: undefined })

const styles = StyleSheet.create({
  row: { minHeight: HEIGHT, marginBottom: isTV ? dip(8) : 6 },
  tag: {
    justifyContent: 'center',
    height: HEIGHT,
    paddingHorizontal: isTV ? dip(12) : 5,
    borderRadius: dip(4),
    borderWidth: isTV ? 1 : 0.5,
    borderColor: COLORS.grayscale6,
  },
  text: { textShadowColor: COLORS.dark50, textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 2 },
})
