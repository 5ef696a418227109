import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { getExpectedContent } from '@/details/entry/expectedContent'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { ProgressBar } from '@/ui/ProgressBar'
import { DETAILS_REMAINING_TIME_SCALE } from '@/ui/textScales'
import { type WidgetProps, widgetStyles } from './widgetLayout'

export const DetailsProgressBar = observer(({ theme }: WidgetProps) => {
  const { metadata, initialAsset } = detailsStore
  const { watchedProgress, remainingTime } = metadata?.progress ?? getExpectedContent(initialAsset).progress ?? {}
  if (!watchedProgress) return null
  return (
    <View style={[widgetStyles.spaced, isTV ? widgetStyles.row : styles.column]}>
      <ProgressBar progress={watchedProgress} style={styles.bar} />
      {remainingTime ? (
        <FastText
          style={[font400(theme.fontSize * DETAILS_REMAINING_TIME_SCALE, theme.textColor), widgetStyles.secondary]}
        >
          {i18n.t('page.ProgramDetails.remainingTime', { time: String(remainingTime) })}
        </FastText>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  column: { width: '80%', gap: 4 },
  bar: isTV ? { width: dip(300) } : { width: 128, height: 2, backgroundColor: COLORS.grayscale3 },
})
