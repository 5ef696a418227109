import { memo } from 'react'
import { useStore } from '../../cardLists/continueWatching'
import { onItemPressedAction } from '../../press/continueWatching'
import { PageRail, type PageRailProps, type PageRailSource } from '../PageRail'
import { useWatchedRail } from '../useWatchedRail'

export const useContinueWatching = (source: PageRailSource) =>
  useWatchedRail(source, useStore(source.railStore), onItemPressedAction)

export const RailContinueWatchingContainer = memo((props: PageRailProps) => (
  <PageRail {...props} {...useContinueWatching(props)} />
))
