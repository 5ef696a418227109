import type { SeriesAdditionalRailStoreV2 } from '@integration'
import { FadeInOutView } from '@/ui/FadeInOutView'
import { useStore } from '../../cardLists/seriesEpisodes'
import { SHOW_METADATA_ANIMATION_DURATION } from '../../model/constants'
import { computeExtraHeight, useDimensions } from '../../model/geometry'
import { getRailItemByCardIndex } from '../../model/itemsToCards'
import { RailLayoutComponent } from '../../model/railLayout'
import { useRailItemVisibilityChange } from '../../useRailItemVisibilityChange'
import { MetadataSection } from '../MetadataSection'
import { RailList, type RailListProps, type RailPlacement } from '../RailList'
import { RailSkeleton } from '../RailSkeleton'

const EXTRA_HEIGHT = { dynamic: 80 }

/** The details screen owns the selection, and so the focus state and the press. */
interface EpisodesRailProps extends RailPlacement, Pick<RailListProps, 'onPress' | 'railFocusManager'> {
  railStore: SeriesAdditionalRailStoreV2
  disableMetadata?: boolean | undefined
}

export const useSeriesEpisodes = ({ railStore, theme }: Pick<EpisodesRailProps, 'railStore' | 'theme'>) => ({
  rail: useStore(railStore),
  railDimensions: useDimensions({ railStore, extraHeight: computeExtraHeight({ tv: EXTRA_HEIGHT, theme }) }),
  onItemVisibilityChange: useRailItemVisibilityChange(railStore),
})

export const RailSeriesEpisodesContainer = ({ railStore, disableMetadata, ...props }: EpisodesRailProps) => {
  const { theme, railFocusManager } = props
  const { isFocused, focusedItemIndex } = railFocusManager
  const { rail, ...list } = useSeriesEpisodes({ railStore, theme })
  const { cards } = rail
  if (cards.length === 0)
    return (
      <RailLayoutComponent>
        <RailSkeleton rail={railStore} />
      </RailLayoutComponent>
    )
  return (
    <RailLayoutComponent>
      <RailList {...props} {...list} cards={cards} railType={railStore.subtype} />
      {!disableMetadata && (
        <FadeInOutView
          isVisible={isFocused}
          fadeInDuration={SHOW_METADATA_ANIMATION_DURATION / 3}
          fadeOutDuration={SHOW_METADATA_ANIMATION_DURATION / 4}
        >
          <MetadataSection
            theme={theme}
            asset={getRailItemByCardIndex(railStore, cards, focusedItemIndex)}
            isRailFocused={isFocused}
          />
        </FadeInOutView>
      )}
    </RailLayoutComponent>
  )
}
