import { observer } from 'mobx-react-lite'
import { type ComponentType, useEffect, useState } from 'react'
import type { PageStore } from '../../../integration'
import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { getPageStores, profilePageLink } from '../../navigation/getPageStores'
import { navigateToBaseScreen } from '../../navigation/navigateToBaseScreen'
import { navigationServices } from '../../navigation/navigationServices'
import { useRouteParams } from '../../navigation/useRouteParams'

const findSettingsPage = (link: string | undefined): PageStore | undefined => {
  // First, because it sets `profilePageLink`.
  const pages = getPageStores()
  const page = pages?.get(link ?? profilePageLink ?? '')
  return page?.type === 'settings' ? page.store : undefined
}

const SettingsNotFound = () => {
  useEffect(() => {
    // The navigator handles actions only after its own effects have run.
    const timer = setTimeout(() => {
      if (navigationServices.canGoBack()) navigationServices.goBack()
      else navigateToBaseScreen()
      errorStore.addError({ type: ErrorType.PageNotFoundError })
    })
    return () => clearTimeout(timer)
  }, [])
  return null
}

/**
 * The settings page of this link, or the operator's only one. A reboot, as after a sign-out or a language change,
 * leaves no pages for a while: the last one stays. For observers.
 */
export const useSettingsPage = (link?: string): PageStore | undefined => {
  const found = findSettingsPage(link)
  const [pageStore, setPageStore] = useState(found)
  if (found && found !== pageStore) setPageStore(found)
  return found ?? pageStore
}

/** Makes a route of a profile view. Without a settings page the route reports that and closes. */
export const withSettingsPage = (Profile: ComponentType): ComponentType =>
  observer(() => (useSettingsPage(useRouteParams<'ProfileScreen'>()?.link) ? <Profile /> : <SettingsNotFound />))
