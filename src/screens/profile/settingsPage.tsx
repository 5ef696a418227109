import type { PageStore } from '@integration'
import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { useLastPage } from '@/navigation/useLastPage'
import { useRouteParams } from '@/navigation/useRouteParams'
import { getPageStores, profilePageLink } from '@/pages/getPageStores'
import { MissingPage } from '@/widgets/errors/MissingPage'

const findSettingsPage = (link: string | undefined): PageStore | undefined => {
  // First, because it sets `profilePageLink`.
  const pages = getPageStores()
  const page = pages?.get(link ?? profilePageLink ?? '')
  return page?.type === 'settings' ? page.store : undefined
}

/** The settings page of this link, or the operator's only one. For observers. */
export const useSettingsPage = (link?: string): PageStore | undefined => useLastPage(findSettingsPage(link))

/** Makes a route of a profile view. Without a settings page the route reports that and closes. */
export const withSettingsPage = (Profile: ComponentType): ComponentType =>
  observer(() => (useSettingsPage(useRouteParams<'ProfileScreen'>()?.link) ? <Profile /> : <MissingPage />))
