import { StyleSheet } from 'react-native'
import { formatDateTime } from '@/localization/formatDateTime'
import { i18n } from '@/localization/i18n'
import { dip, isTablet, isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import { DETAILS_EPISODE_DATES, DETAILS_EPISODE_DESCRIPTION_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import type { CardData } from '../CardData'

interface DescriptionProps
  extends Pick<CardData, 'description' | 'startDate' | 'channelName' | 'catchupAvailableTime'> {
  theme: Theme
}

/** An episode's synopsis, when it aired and until when it can be watched. */
export const Description = ({ theme, description, startDate, channelName, catchupAvailableTime }: DescriptionProps) => {
  const { fontSize, textColor } = theme
  const datesSize = fontSize * DETAILS_EPISODE_DATES
  const datesFont = font400(datesSize, textColor)
  const expiry = catchupAvailableTime
    ? `${i18n.t('page.ProgramDetails.expiresOn') ?? ''} ${formatDateTime(catchupAvailableTime, 'dayMonthHoursMinutes')}`
    : undefined
  return (
    <FastView>
      {description ? (
        <FastText
          numberOfLines={isTablet ? 2 : 3}
          style={[font400(fontSize * DETAILS_EPISODE_DESCRIPTION_SCALE, textColor), styles.description]}
        >
          {description}
        </FastText>
      ) : null}
      {startDate ? (
        <FastText style={[datesFont, styles.aired]}>
          {channelName ? (
            <FastText style={font700(datesSize, textColor)}>{channelName},</FastText>
          ) : (
            i18n.t('page.ProgramDetails.aired')
          )}{' '}
          {formatDateTime(startDate, 'dayOfWeekDayMonthHour')}
          {isTablet && expiry ? ` | ${expiry}` : ''}
        </FastText>
      ) : null}
      {!isTablet && expiry ? <FastText style={datesFont}>{expiry}</FastText> : null}
    </FastView>
  )
}

const styles = StyleSheet.create({
  description: { marginTop: 5, marginRight: isTablet ? 5 : 0 },
  aired: isTV ? { marginVertical: dip(5) } : { marginTop: 10 },
})
