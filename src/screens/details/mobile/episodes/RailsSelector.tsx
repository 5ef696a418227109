import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { DETAILS_RAIL_SELECTOR_SCALE } from '@/ui/textScales'
import type { WidgetProps } from '../../widgets/widgetLayout'

export enum EpisodeSectionRails {
  episodes = 'episodes',
  scheduledRecordings = 'scheduledRecordings',
}

const TABS = [
  { rail: EpisodeSectionRails.episodes, titleKey: 'page.RecordingsList.recordings' },
  { rail: EpisodeSectionRails.scheduledRecordings, titleKey: 'page.RecordingsList.scheduledRecordings' },
] as const

interface SelectorButtonProps extends WidgetProps {
  title: string | undefined
  isSelected: boolean
  onPress: () => void
}

export const SelectorButton = ({ title, isSelected, onPress, theme }: SelectorButtonProps) => (
  <Pressable
    role="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={[styles.tab, isSelected && { borderBottomColor: theme.focusColor }]}
  >
    <FastText style={font700(theme.fontSize * DETAILS_RAIL_SELECTOR_SCALE, theme.textColor)}>{title}</FastText>
  </Pressable>
)

interface RailsSelectorProps extends WidgetProps {
  focusedRail: EpisodeSectionRails
  setFocusedRail: (rail: EpisodeSectionRails) => void
}

export const RailsSelector = ({ focusedRail, setFocusedRail, theme }: RailsSelectorProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row}>
    {TABS.map(({ rail, titleKey }) => (
      <SelectorButton
        key={rail}
        title={i18n.t(titleKey)}
        isSelected={rail === focusedRail}
        onPress={() => setFocusedRail(rail)}
        theme={theme}
      />
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: COLORS.light20 },
  tab: {
    justifyContent: 'center',
    height: 44,
    marginEnd: 24,
    borderBottomWidth: 3,
    borderBottomColor: COLORS.transparent,
  },
})
