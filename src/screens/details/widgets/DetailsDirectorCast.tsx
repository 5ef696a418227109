import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { DETAILS_AIRED_SCALE } from '@/ui/textScales'
import { formatSlicedList } from '@/utils/lists'
import { type WidgetProps, widgetStyles } from './widgetLayout'

const MAX_DIRECTORS = 3
const MAX_ACTORS = 4

export const DetailsDirectorCast = observer(({ theme }: WidgetProps) => {
  const { directors, actors } = detailsStore.metadata?.directorCast ?? {}
  if (!directors && !actors) return null
  const size = theme.fontSize * DETAILS_AIRED_SCALE

  const renderLine = (label: string | undefined, names: string) => (
    <FastText numberOfLines={isTV ? 1 : 3} style={font400(size, theme.textColor)}>
      <FastText style={font700(size, theme.textColor)}>{`${label ?? ''}: `}</FastText>
      {names}
    </FastText>
  )

  return (
    <View style={[styles.lines, widgetStyles.spaced, widgetStyles.secondary]}>
      {directors && renderLine(i18n.t('page.ProgramDetails.directed'), formatSlicedList(directors, MAX_DIRECTORS))}
      {actors && renderLine(i18n.t('page.ProgramDetails.cast'), formatSlicedList(actors, MAX_ACTORS))}
    </View>
  )
})

const styles = StyleSheet.create({
  lines: { gap: dip(4) },
})
