import { memo } from 'react'
import { useStore } from '../../cardLists/seriesCatchup'
import { computeExtraHeight } from '../../model/geometry'
import { PageRail, type PageRailProps, type PageRailSource, usePageRail } from '../PageRail'

const EXTRA_HEIGHT = { dynamic: 115 }

export const useSeriesCatchup = (source: PageRailSource) =>
  usePageRail(source, useStore(source.railStore), {
    extraHeight: computeExtraHeight({ tv: EXTRA_HEIGHT, theme: source.theme }),
  })

export const RailSeriesCatchupContainer = memo((props: PageRailProps) => (
  <PageRail {...props} {...useSeriesCatchup(props)} />
))
