import { appStore, PREDEFIENED_REFERENCES } from '@integration'
import { performanceAnalytics } from '@/analytics/performanceAnalytics'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { logger } from '@/logging/logger'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { PLAYBACK_SCREENS } from '@/navigation/screenLists'
import { conditionLinkProtected } from '@/parental/conditionLinkProtected'
import { AgeCheckResult, runWithParentalCheck } from '@/parental/runWithParentalCheck'
import { sessionStore } from '@/parental/sessionStore'
import { playerStore } from '@/player/PlayerStore'
import { runState } from '@/stores/runState'
import { getPageStores, type PageEntry } from './getPageStores'

export interface OpenPageOptions {
  link: string | undefined
  /** No page has this link. By default the viewer is told. */
  onFail?: () => void
  /** Called just before the page opens. Neither is called when the viewer leaves the PIN popup. */
  onSuccess?: () => void
  /** The page replaces everything in the main stack. */
  isTopMenu?: boolean
}

/** The guide opens on what is playing. */
export const getGuideParams = () => ({
  selectedChannelId: playerStore.currentLinearId,
  selectedProgramId: playerStore.currentProgramId,
})

const showPage = (type: PageEntry['type'], link: string, isTopMenu: boolean) => {
  // A player that stayed open under the page would keep its sound and its keys.
  const replacesStack = isTopMenu || PLAYBACK_SCREENS.some(navigationServices.isInHistory)
  const open = replacesStack ? navigationServices.replaceRoot : navigationServices.navigate
  switch (type) {
    case 'container':
      if (link === runState.homePageLink) performanceAnalytics.emitEvent({ type: 'homePageReady', stage: 'start' })
      return open(Screens.BaseScreen, { link })
    case 'epg':
      return open(Screens.EPGScreen, getGuideParams())
    case 'settings':
      return open(Screens.ProfileScreen, { link })
    case 'npvr':
      return open(Screens.RecordingsScreen, { link })
  }
}

const reportMissingPage = () => errorStore.addError({ type: ErrorType.PageNotFoundError })

/** Opens a page of the operator's tree on the screen for its kind. A protected page asks for the PIN first. */
export const openPage = (options: OpenPageOptions): void => {
  const { link = '', onFail = reportMissingPage, onSuccess, isTopMenu = false } = options
  if (link === PREDEFIENED_REFERENCES.search && appStore.rootStore?.search) {
    navigationServices.navigate(Screens.SearchScreen)
    return
  }
  const page = getPageStores()?.get(link)
  if (!page) {
    onFail()
    return
  }

  runWithParentalCheck({
    runOnCondition: () => {
      logger.log('condition check [openPage]', { category: 'PARENTAL_CHECK' })
      return conditionLinkProtected(link)
    },
    onParentalCheckEnd: result => {
      if (result === AgeCheckResult.Failed) return
      if (result === AgeCheckResult.NotNeeded) sessionStore.removeAdultPermission()
      onSuccess?.()
      showPage(page.type, link, isTopMenu)
    },
  })
}
