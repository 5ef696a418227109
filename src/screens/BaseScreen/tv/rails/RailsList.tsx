/*
 * Renders the rails that useRailsList releases, or RailsPending while there are none to show. Each
 * entry already holds its focus ids and position, so a rail needs nothing from its neighbours.
 */
import { memo } from 'react'
import { RenderProbe } from '@/logging/renders/RenderProbe'
import { RailsPending } from '../../rails/RailsPending'
import type { PageLayoutHandlers } from '../hooks/useBaseScreenLayout/createPageLayout'
import { RailContainer } from './RailContainer'
import { getFocusAboveRails } from './railFocus'
import { type RailsFocusManager, useRailsList } from './useRailsList'

interface RailsListProps {
  link: string
  withMaxi: boolean
  layoutHandlers: PageLayoutHandlers
  translationXDuration: number
  railsFocusManager: RailsFocusManager
}

/**
 * What remains in shared, the layout handlers and the duration, is the same for all rails. The
 * handlers keep their identity for the life of the page, so the memoised RailContainer can skip
 * renders.
 */
export const RailsList = memo(({ link, withMaxi, railsFocusManager, ...shared }: RailsListProps) => {
  const { rails, allRails, isRailsReady } = useRailsList(link, withMaxi, railsFocusManager)
  return (
    <RenderProbe id="RailsList">
      {rails.length > 0 ? (
        // Keyed by id: a rail keeps its focused card when another one appears above it.
        rails.map(entry => <RailContainer key={entry.rail.id} {...entry} {...shared} />)
      ) : (
        <RailsPending
          rails={allRails}
          isRailsReady={isRailsReady}
          requestFocus={!withMaxi}
          nextFocusUp={getFocusAboveRails(withMaxi)}
        />
      )}
    </RenderProbe>
  )
})
