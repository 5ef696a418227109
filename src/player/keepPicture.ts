import { getShownTime, type RailItem } from '@integration'
import { action, reaction } from 'mobx'
import { ErrorType } from '@/errors/ErrorType'
import { isServiceAway } from '@/errors/isServiceAway'
import { getPlayerMessage } from '@/errors/playerMessage'
import { navigationServices } from '@/navigation/navigationServices'
import { isInBlockedScreens, POPUPS } from '@/navigation/screenLists'
import { sessionStore } from '@/parental/sessionStore'
import { picture } from '@/picture/picture'
import { getPauseBeforeTry, needsService, type Picture, RELOADS } from '@/picture/recover'
import { connectivityStore } from '@/stores/connectivityStore'
import { lookStore } from '@/stores/lookStore'
import { setKeepAwake } from './bridge/nativeCommands'
import { closePlayerOverlays } from './closePlayerOverlays'
import { askForPinAndRestore } from './control/onAppActive'
import { playLiveOnMaxi } from './control/playEntries'
import { restorePlayback } from './control/reloadPlayerWithExistingAsset'
import { resetPlayerStore } from './control/resetPlayerStore'
import { findHomeChannel, isHomeChannel, restChannel } from './homeChannel'
import { isAtPicture } from './isPictureSeen'
import { playerStore } from './PlayerStore'
import { isChannelProgramOver, isFullScreen, isPlayerAssetRestricted } from './playerRestriction'

let homeRail: { items: readonly RailItem[] } | undefined

/** While the home page is in front, it shows a channel of the rail. Returns the disposer. */
export const keepChannelRunning = (rail: { items: readonly RailItem[] }): (() => void) => {
  homeRail = rail
  picture.send({ type: 'homeOpened' })
  // The page that follows may have opened already.
  return () => homeRail === rail && picture.send({ type: 'homeClosed' })
}

/** What has failed for good makes room for another channel. */
const noteFailure = ({ failure, obstacle, wish }: Picture): void => {
  if (!failure || failure.isLimit || !connectivityStore.isConnectedToNetwork || isServiceAway()) return
  restChannel(Number(wish?.request.playoutParams?.id ?? playerStore.asset?.id), obstacle === 'refused')
}

const startHomeChannel = (): void => {
  const items = homeRail?.items ?? []
  // It waits for its next programme, which the rail knows and the stopped player doesn't.
  const { wish, obstacle } = picture.state
  const locked = wish && obstacle === 'locked' && items.find(item => item.id === playerStore.asset?.id)
  const choice = locked ? [locked] : items
  if (findHomeChannel(choice)) {
    resetPlayerStore()
    playLiveOnMaxi({ items: choice })
  } else picture.send({ type: 'locked' })
}

const restore = (): void => {
  const { failures, isHome, wish } = picture.state
  const isOver = isFullScreen() && failures === 0 && isChannelProgramOver()
  // A question for the PIN that is still open is from before, even if it was about another title.
  if (isOver && isAtPicture() && isInBlockedScreens(POPUPS)) navigationServices.goBack()
  // `play` asks for its PIN, and looks up what a channel shows by now.
  if (!wish?.isFound || isOver) restorePlayback()
  else if (isHome && isPlayerAssetRestricted()) startHomeChannel()
  // Only who has just come back is asked for the PIN, also after a lost connection, which has locked the film again.
  else if (failures === 0) askForPinAndRestore()
  else if (isPlayerAssetRestricted()) picture.send({ type: 'failed', isOutage: true })
  else restorePlayback()
}

/** While the full screen waits for a PIN. What was paused stays the viewer's wish after its end. Observable. */
const getLockedMinute = (): number => {
  const { obstacle, isAway, wish } = picture.state
  return obstacle === 'locked' && !isAway && !wish?.isPaused && isFullScreen() ? getShownTime() : 0
}

/** The programme whose PIN nobody has entered may be over, and the next one may need none: as after a standby. */
const checkLock = action((minute: number, before: number): void => {
  if (!minute || !before || !isChannelProgramOver()) return
  picture.send({ type: 'left' })
  picture.send({ type: 'returned' })
})

const tryNow = action((): void => {
  const before = picture.state
  const { wish, stream, obstacle, failures } = before
  // The stream was stopped for another one, and nothing has been asked for since.
  if (stream === 'changing') {
    picture.send(wish ? { type: 'failed', isOutage: true } : { type: 'cancelled' })
    return
  }
  // The household had too many streams. One may be free by now, but perhaps somebody has only paused for a moment: a
  // device that nobody watches doesn't take it.
  if (before.isHome && before.failure?.isLimit && !lookStore.isAnybodyThere) {
    picture.send({ type: 'failed', isOutage: false, isLimit: true })
    return
  }
  if (before.isHome) noteFailure(before)
  // In an outage the channel needn't be looked up for each try.
  const isReplaced = failures > RELOADS && !isHomeChannel(homeRail?.items)
  const isLost = !wish || stream === 'still' || obstacle !== 'none' || isReplaced
  picture.repeat({ isOwnTry: true, isRepeated: true }, before.isHome && isLost ? startHomeChannel : restore)
  // A try that has changed nothing counts as failed, so that the next one is planned.
  if (picture.state === before) picture.send({ type: 'failed', isOutage: true })
})

/** Nothing else holds the screen on: a picture moves on the full screen, or is about to. */
const isScreenNeeded = (): boolean => !playerStore.maxiActive && (playerStore.isPlaying || playerStore.isLoading)

/**
 * What covers the player would hide its message. Whoever has gone on to another page stays there. Without a connection,
 * protected titles ask for the PIN again.
 */
const showMessage = (type: ErrorType | undefined): void => {
  if (!type || !isAtPicture()) return
  closePlayerOverlays()
  if (type === ErrorType.PlayerNoConnectionError) sessionStore.resetAgeRestriction()
}

/** The one place from which a picture comes back by itself. Returns the disposer. */
export const keepPicture = (): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined

  const planTry = ([state, isAway]: readonly [Picture, boolean]) => {
    clearTimeout(timer)
    // No timer while the service is away: `followAppState` sends "returned" when it answers again.
    const pause = isAway && needsService(state) ? undefined : getPauseBeforeTry(state)
    if (pause === 0) tryNow()
    else if (pause !== undefined) timer = setTimeout(tryNow, pause)
  }
  const stops = [
    reaction(() => [picture.state, isServiceAway()] as const, planTry, {
      fireImmediately: true,
    }),
    reaction(getLockedMinute, checkLock),
    reaction(isScreenNeeded, setKeepAwake),
    reaction(() => getPlayerMessage()?.type, showMessage),
  ]
  return () => {
    for (const stop of stops) stop()
    clearTimeout(timer)
  }
}
