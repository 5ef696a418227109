/*
 * Picks the container component for a rail by its subtype and connects it to the page's layout.
 * RailContainer gives it the rail's store, a normalised theme and layout handlers that already
 * know the rail's place on the page. The remaining props, such as the focus ids, pass through
 * unchanged.
 */
import type { RailStoreV2 } from '@integration'
import { type ComponentType, memo, useMemo } from 'react'
import { normaliseTheme } from '@/ui/theme/Theme'
import { freezeMap } from '@/utils/freezeMap'
import { PartBoundary } from '@/widgets/errors/PartBoundary'
import { RailApplicationsContainer } from '@/widgets/rails/launcher/RailApplicationsContainer'
import { RailChannelContainer } from '@/widgets/rails/launcher/RailChannelContainer'
import { RailCollectionContainer } from '@/widgets/rails/tv/containers/RailCollectionContainer'
import { RailContinueWatchingContainer } from '@/widgets/rails/tv/containers/RailContinueWatchingContainer'
import { RailHeroContainer } from '@/widgets/rails/tv/containers/RailHeroContainer'
import { RailRecordingContainer } from '@/widgets/rails/tv/containers/RailRecordingContainer'
import { RailRentalsContainer } from '@/widgets/rails/tv/containers/RailRentalsContainer'
import { RailSeriesCatchupContainer } from '@/widgets/rails/tv/containers/RailSeriesCatchupContainer'
import type { PageRailProps } from '@/widgets/rails/tv/PageRail'
import { isRailSupported } from '../../rails/pageRails'
import type { PageLayoutHandlers } from '../hooks/useBaseScreenLayout/createPageLayout'

export const containerMap = freezeMap(
  new Map<string, ComponentType<PageRailProps>>([
    ['hero', RailHeroContainer],
    ['collection', RailCollectionContainer],
    ['cw', RailContinueWatchingContainer],
    ['series_catch_up', RailSeriesCatchupContainer],
    ['tvod', RailRentalsContainer],
    ['npvr', RailRecordingContainer],
    ['apps', RailApplicationsContainer],
    ['channel_api', RailChannelContainer],
  ]),
)

/**
 * A subtype must pass isRailSupported and also have an entry in the map, so a new kind of rail
 * needs both. Otherwise the result is undefined and the rail renders nothing.
 */
export const getContainer = (subtype: string) => (isRailSupported(subtype) ? containerMap.get(subtype) : undefined)

export const useRailContainer = (rail: RailStoreV2) => ({
  Container: getContainer(rail.subtype),
  theme: useMemo(() => normaliseTheme(rail.uiDesignElements), [rail]),
})

/**
 * The omitted props are filled in by RailContainer itself. layoutHandlers is declared again
 * because the page's registerItem takes a position, which the container's version leaves out.
 */
interface RailContainerProps extends Omit<PageRailProps, 'railStore' | 'theme' | 'layoutHandlers'> {
  rail: RailStoreV2
  /** Among all rails of the page. */
  position: number
  layoutHandlers: PageLayoutHandlers
}

export const RailContainer = memo(({ rail, position, layoutHandlers, ...props }: RailContainerProps) => {
  const { Container, theme } = useRailContainer(rail)
  const handlers = useMemo(
    () => ({
      ...layoutHandlers,
      // Without the position, a rail would be appended at the end of the list. If the rails at 0
      // and 2 have registered, one that arrives late with position 1 is sorted between them, and
      // its height counts towards the offset of the rail at 2.
      registerItem: (height: number, isEmpty: boolean) => layoutHandlers.registerItem(height, isEmpty, position),
    }),
    [layoutHandlers, position],
  )
  // A rail without a container never registers with the layout, so it adds no height to the
  // column.
  return Container ? (
    <PartBoundary of={rail}>
      <Container {...props} railStore={rail} theme={theme} layoutHandlers={handlers} />
    </PartBoundary>
  ) : null
})
