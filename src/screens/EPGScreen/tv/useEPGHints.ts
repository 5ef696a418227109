import { useMemo } from 'react'
import type { ViewStyle } from 'react-native'
import { i18n } from '@/localization/i18n'
import type { Theme } from '@/ui/theme/Theme'

export const HINT_ICONS_ORDER = [
  { icon: 'backHint', text: 'page.Epg.backHint' },
  { icon: 'fastforwardHint', text: 'page.Epg.fastforwardHint' },
  { icon: 'epgHint', text: 'page.Epg.epgHint' },
  { icon: 'playHint', text: 'page.Epg.playHint' },
  { icon: 'recHint', text: 'page.Epg.recHint' },
  { icon: 'channelsHint', text: 'page.Epg.channelsHint' },
  { icon: 'numbersHint', text: 'page.Epg.numbersHint' },
] as const

export const useEPGHints = ({ backgroundColor }: Theme, containerStyle: ViewStyle, gapStyle: ViewStyle) => ({
  containerStyleMemo: useMemo(() => [containerStyle, { backgroundColor }], [containerStyle, backgroundColor]),
  enrichedItems: HINT_ICONS_ORDER.map(({ icon, text }, index) => ({
    icon,
    text: i18n.t(text),
    gapStyle: index < HINT_ICONS_ORDER.length - 1 ? gapStyle : undefined,
  })),
})
