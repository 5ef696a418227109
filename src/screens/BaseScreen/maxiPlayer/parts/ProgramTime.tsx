/*
 * Finds the start and end of the current programme and shows them as a range of hours and minutes.
 * getProgramDates merges the player store's dates with those of the hero channel's programme, and
 * the progress bar builds on the same result. Unless both dates are known, no text is drawn.
 */
import { VodAsset } from '@integration'
import { observer } from 'mobx-react-lite'
import { formatDateTime } from '@/localization/formatDateTime'
import { isTV } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { RAIL_CARD_TITLE_SCALE } from '@/ui/textScales'
import type { MaxiPartProps } from './MaxiPartProps'

/** In milliseconds; undefined unless both are known. */
export const getProgramDates = ({ heroRailFirstProgram }: Omit<MaxiPartProps, 'theme'>) => {
  const { asset, currentProgramStartDate, currentProgramEndDate } = playerStore
  // A film has no times, and must not get those of the hero channel.
  const program = asset instanceof VodAsset ? undefined : heroRailFirstProgram?.data
  // With || instead of ??, a stored date of 0 counts as unknown too. Start and end fall back
  // separately, so one may come from the store and the other from the hero programme.
  const start = currentProgramStartDate || program?.startDate
  const end = currentProgramEndDate || program?.endDate
  return start && end ? { start, end } : undefined
}

export const useProgramTime = (props: MaxiPartProps): string | undefined => {
  const dates = getProgramDates(props)
  return dates && `${formatDateTime(dates.start, 'hoursMinutes')} - ${formatDateTime(dates.end, 'hoursMinutes')}`
}

export const ProgramTime = observer((props: MaxiPartProps) => {
  const text = useProgramTime(props)
  const font = font400(props.theme.fontSize * RAIL_CARD_TITLE_SCALE, props.theme.textColor)
  return text ? <FastText style={[font, isTV && { opacity: 0.7 }]}>{text}</FastText> : null
})
