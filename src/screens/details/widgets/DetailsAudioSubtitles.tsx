import { appStore } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { DETAILS_AIRED_SCALE } from '@/ui/textScales'
import { orderLanguages } from './orderLanguages'
import { INLINE_GAP, type WidgetProps, widgetStyles } from './widgetLayout'

export const DetailsAudioSubtitles = observer(({ theme }: WidgetProps) => {
  const { assetAudioLanguage, assetSubtitleLanguage } = detailsStore.metadata?.audioSubtitle ?? {}
  if (!assetAudioLanguage && !assetSubtitleLanguage) return null
  const { audioLanguage, subTitleLanguage } = appStore.localizationStore
  const font = font400(theme.fontSize * DETAILS_AIRED_SCALE, theme.textColor)

  const renderList = (
    icon: 'microphone' | 'subtitles',
    languages: string[] | undefined,
    preferred: string | undefined,
  ) =>
    languages && (
      <View style={[widgetStyles.row, styles.list]}>
        <Icon name={icon} style={!isTV && styles.icon} />
        <FastText style={[font, widgetStyles.shrinking]}>{orderLanguages(languages, preferred).join(', ')}</FastText>
      </View>
    )

  return (
    <View style={[styles.row, widgetStyles.wrapping, widgetStyles.spaced, widgetStyles.secondary]}>
      {renderList('microphone', assetAudioLanguage, audioLanguage)}
      {renderList('subtitles', assetSubtitleLanguage, subTitleLanguage)}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 2 * INLINE_GAP },
  list: { maxWidth: '100%', gap: 0.75 * INLINE_GAP },
  icon: { width: 16, height: 14 },
})
