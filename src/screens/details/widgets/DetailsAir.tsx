import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Picture } from '@/ui/images/Picture'
import { DETAILS_AIRED_SCALE } from '@/ui/textScales'
import { type WidgetProps, widgetStyles } from './widgetLayout'

/** When and on which channel a programme runs. */
export const DetailsAir = observer(({ theme }: WidgetProps) => {
  const { text, channelLogo: logo, date, time } = detailsStore.metadata?.air ?? {}
  if (!logo && !date) return null
  const font = font400(theme.fontSize * DETAILS_AIRED_SCALE, theme.textColor)
  return (
    <View style={[widgetStyles.row, widgetStyles.wrapping, widgetStyles.spaced]}>
      {text ? <FastText style={font}>{text}</FastText> : null}
      {logo && (
        <Picture source={{ uri: logo.url }} resizeMode="contain" style={{ width: logo.width, height: logo.height }} />
      )}
      {date ? <FastText style={font}>{date}</FastText> : null}
      {time ? <FastText style={font}>{time}</FastText> : null}
    </View>
  )
})

/** Until when an ended programme can be watched. */
export const DetailsAvailable = observer(({ theme }: WidgetProps) => {
  const text = detailsStore.metadata?.available?.text
  if (!text) return null
  return (
    <FastText style={[font400(theme.fontSize * DETAILS_AIRED_SCALE, theme.textColor), widgetStyles.spaced]}>
      {text}
    </FastText>
  )
})
