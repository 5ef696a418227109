import { memo, useState } from 'react'
import { i18n } from '@/localization/i18n'
import type { Theme } from '@/ui/theme/Theme'
import { type CardData, toTitleData } from '../CardData'
import { CardAirTimeInfo } from './CardAirTimeInfo'
import { CardSubTitle } from './CardSubTitle'
import { CardTitle } from './CardTitle'

export interface CardTitleMultilineProps extends Pick<CardData, 'locked' | 'title' | 'episode' | 'airTime'> {
  /** Only a focused card shows its air time. */
  focused?: boolean | undefined
  theme: Theme
}

/** Title, episode and air time, in three lines at most. */
export const CardTitleMultiline = memo((props: CardTitleMultilineProps) => {
  const { locked, episode, airTime, focused, theme } = props
  const { text, iconName } = toTitleData(props.title)
  const titleLines = episode ? 1 : 2
  const [measuredLines, setMeasuredLines] = useState<number>(titleLines)
  // Measuring forces a layout, so it is done only where the air time could use the spare line.
  const mayHaveSpareLine = Boolean(airTime) && !episode

  return (
    <>
      <CardTitle
        theme={theme}
        icon={iconName}
        numberOfLines={titleLines}
        onNumberOfLinesMeasured={mayHaveSpareLine ? setMeasuredLines : undefined}
      >
        {locked ? i18n.t('page.Program.restricted') : text}
      </CardTitle>
      {!locked && episode ? <CardSubTitle theme={theme}>{episode}</CardSubTitle> : null}
      {!locked && focused && airTime && (
        <CardAirTimeInfo
          theme={theme}
          channelName={airTime.channelName}
          startDate={airTime.startDate}
          numberOfLines={mayHaveSpareLine && measuredLines === 1 ? 2 : 1}
        />
      )}
    </>
  )
})
