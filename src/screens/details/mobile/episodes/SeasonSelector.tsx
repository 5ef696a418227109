import type { SeriesAdditionalRailStoreV2 } from '@integration'
import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { isTablet } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { DETAILS_RAIL_SELECTOR_SCALE } from '@/ui/textScales'
import type { WidgetProps } from '../../widgets/widgetLayout'
import { useSeasonSelector } from './useSeasonSelector'

export const SeasonSelector = observer(
  ({ theme, seriesRail }: WidgetProps & { seriesRail: SeriesAdditionalRailStoreV2 }) => {
    const { currentSeason, withSeasons, pressable, showSwitchSeasonModal } = useSeasonSelector(seriesRail)
    const font = font600(theme.fontSize * DETAILS_RAIL_SELECTOR_SCALE, theme.textColor)
    if (!withSeasons) return <FastText style={[font, styles.width]}>{i18n.t('page.ProgramDetails.episodes')}</FastText>
    return (
      <Pressable
        role="button"
        disabled={!pressable}
        onPress={showSwitchSeasonModal}
        style={[styles.width, styles.box]}
        testID="seasonSelector"
      >
        <FastText style={font}>{`${i18n.t('page.ProgramDetails.season') ?? ''} ${currentSeason}`}</FastText>
        {pressable && <Icon name="arrowDown" style={styles.arrow} />}
      </Pressable>
    )
  },
)

const styles = StyleSheet.create({
  width: { width: isTablet ? 240 : '100%' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.light40,
  },
  arrow: { width: 16, height: 16 },
})
