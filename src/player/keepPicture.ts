import { Linear, type RailItem } from '@integration'
import { action, reaction } from 'mobx'
import { ErrorType } from '@/errors/ErrorType'
import { isServiceAway } from '@/errors/isServiceAway'
import { getPlayerMessage } from '@/errors/playerMessage'
import { sessionStore } from '@/parental/sessionStore'
import { picture } from '@/picture/picture'
import { getPauseBeforeTry, needsService, type Picture, RELOADS } from '@/picture/recover'
import { setKeepAwake } from './bridge/nativeCommands'
import { closePlayerOverlays } from './closePlayerOverlays'
import { askForPinAndRestore } from './control/onAppActive'
import { canPlayUnasked } from './control/play'
import { playLiveOnMaxi } from './control/playEntries'
import { restorePlayback } from './control/reloadPlayerWithExistingAsset'
import { resetPlayerStore } from './control/resetPlayerStore'
import { isAtPicture } from './isPictureSeen'
import { playerStore } from './PlayerStore'
import { isPlayerAssetRestricted } from './playerRestriction'

let homeRail: { items: readonly RailItem[] } | undefined

/** While the home page is in front, it shows a channel of the rail. Returns the disposer. */
export const keepChannelRunning = (rail: { items: readonly RailItem[] }): (() => void) => {
  homeRail = rail
  picture.send({ type: 'homeOpened' })
  // The page that follows may have opened already.
  return () => homeRail === rail && picture.send({ type: 'homeClosed' })
}

/** A locked channel waits for its next programme, which the rail knows and the stopped player doesn't. */
const findHomeChannel = (): RailItem | undefined => {
  const items = homeRail?.items ?? []
  const locked = picture.state.obstacle === 'locked' && items.find(item => item.id === playerStore.asset?.id)
  return (locked ? [locked] : items).find(item => item instanceof Linear && canPlayUnasked(item))
}

/** In an outage the channel needn't be looked up for each try. */
const isHomeChannel = (): boolean => homeRail?.items.some(({ id }) => id === playerStore.asset?.id) ?? false

const startHomeChannel = (): void => {
  const channel = findHomeChannel()
  if (channel) {
    resetPlayerStore()
    playLiveOnMaxi({ items: [channel] })
  } else picture.send({ type: 'locked' })
}

const restore = (): void => {
  const { failures, isHome, wish } = picture.state
  // `play` asks for its PIN.
  if (!wish?.isFound) restorePlayback()
  // Only who has just come back is asked for the PIN, also after a lost connection, which has locked the film again.
  else if (failures === 0) askForPinAndRestore()
  else if (isPlayerAssetRestricted()) picture.send(isHome ? { type: 'locked' } : { type: 'failed', isOutage: true })
  else restorePlayback()
}

const tryNow = action((): void => {
  const before = picture.state
  const { wish, stream, obstacle, failures } = before
  // What the stream was stopped for hasn't come.
  if (stream === 'changing') {
    picture.send(wish ? { type: 'failed', isOutage: true } : { type: 'cancelled' })
    return
  }
  const isLost = !wish || stream === 'still' || obstacle !== 'none' || (failures > RELOADS && !isHomeChannel())
  picture.repeat({ isOwnTry: true, isRepeated: true }, before.isHome && isLost ? startHomeChannel : restore)
  // Whatever a try comes to, the next one is certain.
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
    // Its return will count as one of the viewer.
    const pause = isAway && needsService(state) ? undefined : getPauseBeforeTry(state)
    if (pause === 0) tryNow()
    else if (pause !== undefined) timer = setTimeout(tryNow, pause)
  }
  const stops = [
    reaction(() => [picture.state, isServiceAway()] as const, planTry, {
      fireImmediately: true,
    }),
    reaction(isScreenNeeded, setKeepAwake),
    reaction(() => getPlayerMessage()?.type, showMessage),
  ]
  return () => {
    for (const stop of stops) stop()
    clearTimeout(timer)
  }
}
