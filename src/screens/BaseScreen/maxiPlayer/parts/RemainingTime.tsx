/*
 * Turns the bookmark of a playing VodAsset into a line that says how many minutes are left.
 * getRemainingTime does the sum, useRemainingTime translates it, and the component draws nothing
 * when either has no value.
 */
import { VodAsset } from '@integration'
import { observer } from 'mobx-react-lite'
import { i18n } from '@/localization/i18n'
import { ONE_MINUTE_SECONDS } from '@/localization/time'
import { playerStore } from '@/player/PlayerStore'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { RAIL_CARD_TITLE_SCALE } from '@/ui/textScales'
import type { MaxiPartProps } from './MaxiPartProps'

/** Minutes left of a film or an episode that has a bookmark. */
export const getRemainingTime = (asset: object | undefined): number | undefined => {
  const bookmark = asset instanceof VodAsset ? asset.bookmark : undefined
  // Both bookmark values are in seconds: 1800 of 5400 leaves 3600, which is 60 minutes.
  return bookmark && Math.round((bookmark.duration - bookmark.position) / ONE_MINUTE_SECONDS)
}

export const useRemainingTime = (): string | undefined => {
  const time = getRemainingTime(playerStore.asset)
  // A time of 0 gives no text either, so the line goes away once less than half a minute is left.
  return time ? i18n.t('page.ProgramDetails.remainingTime', { time }) : undefined
}

export const RemainingTime = observer(({ theme }: Pick<MaxiPartProps, 'theme'>) => {
  const text = useRemainingTime()
  const font = font400(theme.fontSize * RAIL_CARD_TITLE_SCALE, theme.textColor)
  return text ? <FastText style={font}>{text}</FastText> : null
})
