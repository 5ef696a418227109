/*
 * Shows a channel's name and a start time, in one line or in two as the caller asks.
 */
import { StyleSheet } from 'react-native'
import { formatDateTime } from '@/localization/formatDateTime'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'
import type { AirTime } from '../CardData'
import { CardSubTitle } from './CardSubTitle'

interface CardAirTimeInfoProps extends Pick<AirTime, 'channelName' | 'startDate'> {
  numberOfLines?: 1 | 2
  theme: Theme
}

export const CardAirTimeInfo = ({ channelName, startDate, numberOfLines = 1, theme }: CardAirTimeInfoProps) => {
  // A missing start, or one of 0, gives an empty text, which the form with two lines leaves out.
  const time = startDate ? formatDateTime(startDate, 'dayOfWeekShortDayMonthHoursMinutes') : ''
  // The name is nested in the subtitle's own text, so both flow in one line, parted by the space
  // after the name.
  if (numberOfLines === 1)
    return (
      <CardSubTitle theme={theme} dimmed style={styles.block}>
        {channelName ? <FastText style={styles.channel}>{channelName} </FastText> : null}
        {time}
      </CardSubTitle>
    )
  return (
    <FastView style={styles.block}>
      {channelName ? (
        <CardSubTitle theme={theme} dimmed style={styles.channel}>
          {channelName}
        </CardSubTitle>
      ) : null}
      {time ? (
        <CardSubTitle theme={theme} dimmed>
          {time}
        </CardSubTitle>
      ) : null}
    </FastView>
  )
}

/**
 * Only the family is taken from `font600`, so the size of 0 is never applied.
 */
const styles = StyleSheet.create({
  block: { marginTop: dip(4) },
  channel: { fontFamily: font600(0).fontFamily },
})
