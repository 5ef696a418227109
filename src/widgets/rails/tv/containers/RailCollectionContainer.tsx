import { memo } from 'react'
import { useStore } from '../../cardLists/collection'
import { PageRail, type PageRailProps, type PageRailSource, usePageRail } from '../PageRail'

export const useCollectionRail = (source: PageRailSource) => usePageRail(source, useStore(source.railStore))

export const RailCollectionContainer = memo((props: PageRailProps) => (
  <PageRail {...props} {...useCollectionRail(props)} />
))
