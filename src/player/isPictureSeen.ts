import { Linear } from '@integration'
import { action, observable } from 'mobx'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { getFrontScreen } from '@/navigation/screenLists'
import { picture } from '@/picture/picture'
import { appStateStore } from '@/stores/appStateStore'
import { featureFlags } from '@/stores/featureFlags'
import { isBaseScreenWithMaxiPLayer } from './control/heroAssets'
import { letsPictureThrough } from './letsPictureThrough'
import { playerStore } from './PlayerStore'
import { isPlayerAssetRestricted } from './playerRestriction'

const PLAYERS: readonly string[] = [Screens.PlayerScreen, Screens.MosaicScreen, Screens.TutorialScreen]

/** A channel misses nothing: its sound goes on behind the pages, where the viewer may hear it and the operator wants it. */
const isHeardBehind = (page: string): boolean =>
  playerStore.volume > 0 &&
  !isPlayerAssetRestricted() &&
  !(page === Screens.EPGScreen && featureFlags.DISABLE_PLAYER_ON_EPG_BG)

type Page = NonNullable<ReturnType<typeof getFrontScreen>>

/** Whoever scrolls past the picture and back finds it running. */
const PASSING_MS = 5000

/** By the links of the pages that have scrolled their picture out of sight. Each timer tells when the viewer stays there. */
const scrolledPages = observable.map<string, ReturnType<typeof setTimeout>>({}, { deep: false })
const leftPictures = observable.set<string>()

/** For each move of a page. A page that closes says that it is in view, as the next one begins at its top. */
export const setPictureInView = action((link: string, isInView: boolean): void => {
  if (isInView) {
    clearTimeout(scrolledPages.get(link))
    scrolledPages.delete(link)
    leftPictures.delete(link)
  } else if (!scrolledPages.has(link)) {
    const leave = action(() => leftPictures.add(link))
    scrolledPages.set(link, setTimeout(leave, PASSING_MS))
  }
})

/** The page where the viewer is, also behind a popup. */
const getPage = (): Page | undefined =>
  // A player screen that has just opened has yet to take the picture over from the page below.
  getFrontScreen(playerStore.maxiActive ? Screens.PlayerScreen : undefined)

const getLink = ({ params }: Page): string | undefined => (params && 'link' in params ? String(params.link) : undefined)

const hasPlace = (page: Page): boolean => {
  if (page.name !== Screens.BaseScreen) return PLAYERS.includes(page.name) || letsPictureThrough(page)
  const link = getLink(page)
  return link === undefined || isBaseScreenWithMaxiPLayer(link)
}

const isInView = (page: Page): boolean => hasPlace(page) && !scrolledPages.has(getLink(page) ?? '')

const isLeft = (page: Page): boolean => !hasPlace(page) || leftPictures.has(getLink(page) ?? '')

/** Whether the page in front shows no picture, so that it would play on for nobody. */
const isPictureCovered = (): boolean => {
  const page = getPage()
  if (!page || !playerStore.asset || !isLeft(page)) return false
  return !(playerStore.asset instanceof Linear && (playerStore.isPaused || isHeardBehind(page.name)))
}

/** Observable. */
export const isPictureSeen = (): boolean => {
  navigationServices.observeScreen()
  return appStateStore.appState !== 'background' && !isPictureCovered()
}

const isPageInFront = (check: (page: Page) => boolean): boolean => {
  navigationServices.observeScreen()
  const page = getPage()
  return page !== undefined && check(page)
}

/** The viewer is where a picture is shown, whether or not there is one. Observable. */
export const isAtPicture = (): boolean => isPageInFront(hasPlace)

/** The same, unless the page has scrolled it out of sight. Observable. */
export const isPictureInView = (): boolean => isPageInFront(isInView)

/** The viewer has a picture in front of them, be it a paused one. Observable. */
export const isPictureInFront = (): boolean =>
  (playerStore.isPlaying || picture.state.stream === 'still') && isAtPicture()
