import { runState } from '@/stores/runState'
import { openPage } from './openPage'

/** Opens the home page like any other page, with the parental check. */
export const navigateToHomePage = (): void => {
  if (runState.homePageLink) openPage({ link: runState.homePageLink })
}
