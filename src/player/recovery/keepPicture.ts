import { reaction } from 'mobx'
import { Linear, type RailItem } from '../../../integration'
import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { conditionAssetRestricted } from '../../parental/conditionAssetRestricted'
import { setKeepAwake } from '../bridge/nativeCommands'
import { askForPinAndRestore } from '../control/onAppActive'
import { wasPinDeclinedFor } from '../control/play'
import { playLiveOnMaxi } from '../control/playEntries'
import { restorePlayback } from '../control/reloadPlayerWithExistingAsset'
import { resetPlayerStore } from '../control/resetPlayerStore'
import { playerStore } from '../PlayerStore'
import { isPlayerAssetRestricted } from '../playerRestriction'
import { getPauseBeforeTry, RELOADS_AT_ONCE } from './recover'
import { recovery } from './recovery'

let homeRail: { items: readonly RailItem[] } | undefined

/** While the home page is in front, it shows a channel of the rail. Returns the disposer. */
export const keepChannelRunning = (rail: { items: readonly RailItem[] }): (() => void) => {
  homeRail = rail
  recovery.send({ type: 'homeOpened' })
  return () => recovery.send({ type: 'homeClosed' })
}

/** Doesn't return to a channel whose PIN the viewer has just declined. */
const canPlayUnasked = (item: RailItem): boolean =>
  item instanceof Linear && !wasPinDeclinedFor(item.id) && !conditionAssetRestricted(item).checkRequired

/** A locked channel waits for its next programme, which the rail knows and the stopped player doesn't. */
const findHomeChannel = (): RailItem | undefined => {
  const items = homeRail?.items ?? []
  const locked = recovery.state.obstacle === 'locked' && items.find(item => item.id === playerStore.asset?.id)
  return (locked ? [locked] : items).find(canPlayUnasked)
}

const startHomeChannel = (): void => {
  const channel = findHomeChannel()
  if (channel) {
    resetPlayerStore()
    playLiveOnMaxi({ items: [channel] })
  } else recovery.send({ type: 'locked' })
}

const restore = (): void => {
  const { failures, isHome, wish } = recovery.state
  if (!playerStore.asset) recovery.send({ type: 'dropped' })
  // Only who has just come back is asked for the PIN, also after a lost connection, which has locked the film again.
  else if (failures === 0) askForPinAndRestore()
  else if (isPlayerAssetRestricted()) recovery.send(isHome ? { type: 'locked' } : { type: 'failed', isOutage: true })
  else restorePlayback(wish === 'pause')
}

const tryNow = (): void => {
  const before = recovery.state
  const { wish, stream, obstacle, failures } = before
  const isLost = wish === 'nothing' || stream === 'still' || obstacle !== 'none' || failures > RELOADS_AT_ONCE
  recovery.tryBy(before.isHome && isLost ? startHomeChannel : restore)
  // Whatever a try comes to, the next one is certain.
  if (recovery.state === before) recovery.send({ type: 'failed', isOutage: true })
}

/** Nothing else holds the screen on: a picture moves on the full screen, or is about to. */
const updateWakeLock = (): void => {
  const { wish, stream } = recovery.state
  setKeepAwake(!playerStore.maxiActive && wish === 'picture' && stream !== 'none' && stream !== 'still')
}

/** The one place from which a picture comes back by itself. Returns the disposer. */
export const keepPicture = (): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined

  recovery.onChange = () => {
    const { stream, isOwnTry, isHome } = recovery.state
    clearTimeout(timer)
    if (stream === 'running' && isOwnTry && !isHome) errorStore.clearErrors(ErrorType.PlayerError)
    const pause = getPauseBeforeTry(recovery.state)
    if (pause === 0) tryNow()
    else if (pause !== undefined) timer = setTimeout(tryNow, pause)
    if (pause !== 0) updateWakeLock()
  }
  const stopWatching = reaction(() => playerStore.maxiActive, updateWakeLock)
  return () => {
    stopWatching()
    clearTimeout(timer)
    recovery.onChange = undefined
  }
}
