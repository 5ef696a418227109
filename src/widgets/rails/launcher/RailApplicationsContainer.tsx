import { memo } from 'react'
import { InsetRail } from '../tv/PageRail'
import type { RailPlacement } from '../tv/RailList'
import { LauncherCategoryApp } from './LauncherCategoryApp'
import { type LauncherRailSource, useRailLauncherApps } from './useRailLauncherApps'

type ApplicationsRailProps = RailPlacement & Partial<Omit<LauncherRailSource, 'theme'>>

/** A page's "apps" rail names no category, and shows the applications. */
const useApplicationsList = ({ launcherCategoryApp = LauncherCategoryApp.APP, ...props }: ApplicationsRailProps) => {
  const { name, listRef, ...rail } = useRailLauncherApps({ ...props, launcherCategoryApp })
  return { ...props, ...rail, ref: listRef, title: name, railType: launcherCategoryApp }
}

export const RailApplicationsContainer = memo((props: ApplicationsRailProps) => {
  const list = useApplicationsList(props)
  return list.cards.length > 0 ? <InsetRail {...list} /> : null
})

export const RailApplicationsLinksContainer = memo((props: ApplicationsRailProps) => (
  <InsetRail {...useApplicationsList({ launcherCategoryApp: LauncherCategoryApp.LINKS, ...props })} />
))
