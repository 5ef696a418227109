import { memo } from 'react'
import { useStore } from '../../cardLists/hero'
import { onItemPressedAction } from '../../press/hero'
import { useHeroChannels } from '../../useHeroChannels'
import { PageRail, type PageRailProps, type PageRailSource } from '../PageRail'
import { useWatchedRail } from '../useWatchedRail'

export const useHeroRail = (source: PageRailSource) => {
  useHeroChannels(source.railStore)
  return useWatchedRail(source, useStore(source.railStore), onItemPressedAction)
}

export const RailHeroContainer = memo((props: PageRailProps) => <PageRail {...props} {...useHeroRail(props)} />)
