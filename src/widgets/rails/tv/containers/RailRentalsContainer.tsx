import { memo } from 'react'
import { useStore } from '../../cardLists/rentals'
import { PageRail, type PageRailProps, type PageRailSource, usePageRail } from '../PageRail'

export const useRailRentals = (source: PageRailSource) => usePageRail(source, useStore(source.railStore))

export const RailRentalsContainer = memo((props: PageRailProps) => <PageRail {...props} {...useRailRentals(props)} />)
