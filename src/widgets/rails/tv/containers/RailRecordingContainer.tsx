import { memo } from 'react'
import { useStore } from '../../cardLists/recordings'
import { PageRail, type PageRailProps, type PageRailSource, usePageRail } from '../PageRail'

export const useRecording = (source: PageRailSource) => usePageRail(source, useStore(source.railStore))

export const RailRecordingContainer = memo((props: PageRailProps) => <PageRail {...props} {...useRecording(props)} />)
