/*
 * Shows a number of episodes with a unit text that suits it.
 */
import { i18n } from '@/localization/i18n'
import { isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'

const TEXT_SCALE = 0.71
const font = isTV ? font400 : font700

/**
 * One and two have texts of their own. Other counts, 0 included, share the third: 0 and 5 get the
 * same unit.
 */
const getUnit = (count: number) => {
  if (count === 1) return i18n.t('page.RecordingsList.episodeRecordedSingle')
  if (count === 2) return i18n.t('page.RecordingsList.episodesRecordedDouble')
  return i18n.t('page.RecordingsList.episodesRecorded')
}

export const CardEpisodesCount = ({ count, theme }: { count: number; theme: Theme }) => (
  <FastText style={font(theme.fontSize * TEXT_SCALE, theme.textColor)}>
    {count} {getUnit(count) ?? ''}
  </FastText>
)
