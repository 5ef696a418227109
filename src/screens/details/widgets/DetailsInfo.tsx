import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { DETAILS_INFO_LINE_SCALE } from '@/ui/textScales'
import { Badge, NEW_EPISODE_BADGE_COLOR, RENTED_BADGE_COLOR } from '@/widgets/Card/parts/Badge'
import { Rating } from '@/widgets/Card/parts/Rating'
import { ratingInfoToRating } from '@/widgets/rails/converters/cardFields'
import { INLINE_GAP, type WidgetProps, widgetStyles } from './widgetLayout'

/** Badges, ratings and the line with genre, year, country and length. */
export const DetailsInfo = observer(({ theme }: WidgetProps) => {
  const data = detailsStore.metadata?.info
  if (!data) return null
  const { isRented, isNewEpisode, ratings, info } = data
  const line = [info.genre, info.year, info.country, info.duration, info.numberOfSeasons].filter(Boolean).join(' ・ ')
  const font = font400(theme.fontSize * DETAILS_INFO_LINE_SCALE, theme.textColor)
  return (
    <View style={[widgetStyles.spaced, isTV ? [widgetStyles.row, widgetStyles.wrapping] : styles.column]}>
      {(isRented || isNewEpisode || ratings.length > 0) && (
        <View style={[widgetStyles.row, !isTV && widgetStyles.wrapping]}>
          {isRented && <Badge color={RENTED_BADGE_COLOR} text={i18n.t('page.ProgramDetails.rented')} theme={theme} />}
          {isNewEpisode && (
            <Badge color={NEW_EPISODE_BADGE_COLOR} text={i18n.t('page.RecordingsList.newEpisode')} theme={theme} />
          )}
          {ratings.map(record => {
            const rating = ratingInfoToRating(record)
            return (
              rating && (
                <Rating key={record.ratingProvider} rating={rating} theme={theme} style={isTV && styles.rating} />
              )
            )
          })}
        </View>
      )}
      <FastText style={[font, widgetStyles.secondary, isTV && styles.line]}>{line}</FastText>
    </View>
  )
})

const styles = StyleSheet.create({
  column: { gap: INLINE_GAP },
  rating: {
    paddingHorizontal: dip(12),
    paddingVertical: dip(4),
    borderRadius: dip(6),
    backgroundColor: COLORS.light10,
  },
  line: { maxWidth: dip(730) },
})
