import { store } from '../stores/store'
import { openPage } from './openPage'

/** Opens the home page like any other page, with the parental check. */
export const navigateToHomePage = (): void => {
  if (store.homePageLink) openPage({ link: store.homePageLink })
}
