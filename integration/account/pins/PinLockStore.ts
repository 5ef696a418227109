import { action, observable } from 'mobx'
import { RevudaPinType } from '../../../service-client/types/users'
import { stores } from '../../container'
import { getCacheValue, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { maskSecrets } from '../../foundation/privacy/mask'
import { KeyedQueue } from '../../foundation/utils/KeyedQueue'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { getPinOwner } from './getPinOwner'
import { LockCountdown } from './LockCountdown'

export type PinKind = `${RevudaPinType}`

/** Cache keys of one kind of PIN. */
interface PinKeys {
  pinType: PinKind
  /** Holds the number of wrong PINs. */
  pinItemName: string
  /** Holds the service's time at the countdown's last update, in milliseconds since 1970. */
  timeOutName: string
  /** Holds the seconds that remained at that time. */
  timerName: string
}

interface Countdown {
  time: LockCountdown
  timer: ReturnType<typeof setInterval>
}

const TICK_MS = 5000

const keysOf = (pinType: PinKind): PinKeys => {
  const household = getPinOwner()
  const suffix = household ? `_${household}` : ''
  return {
    pinType,
    pinItemName: `${pinType}PinLimit${suffix}`,
    timeOutName: `${pinType}PinTimeout${suffix}`,
    timerName: `${pinType}PinTimer${suffix}`,
  }
}

const readNumber = async (key: string) => (await getCacheValue<number>(key, 0)) ?? 0

/** For updates of the lock that nobody awaits. */
export const logLockFailure = (error: unknown) => console.warn('PIN lock not updated', maskSecrets(error))

/**
 * Counts wrong PINs in the cache and locks a kind of PIN for a while after too many. Only its time and the right PIN end
 * a lock. It is information for the screens: PINs are still checked.
 */
export abstract class PinLockStore {
  @observable accessor isPurchasePinLocked = false
  @observable accessor isParentalPinLocked = false
  /** Remaining seconds of the lock. */
  @observable accessor purchasePinTimeout = 0
  @observable accessor parentalPinTimeout = 0

  /** `initModal` has run. */
  isInitiated = false
  /** Seconds that a lock lasts; without it nothing is locked. */
  wrongPinTimeout?: number
  /** Without it wrong PINs aren't counted. */
  wrongPinTriesLimit?: number

  protected readonly household = new LatestCall()
  /** Counting reads and then writes, so two quick wrong PINs must not overlap. */
  readonly #updates = new KeyedQueue<PinKind>()
  readonly #countdowns = new Map<PinKind, Countdown>()

  get cache() {
    return vordalGetLocalCache()
  }

  init() {
    this.wrongPinTimeout = stores.dmsStore.dms?.wrongPinTimeout
    this.wrongPinTriesLimit = stores.dmsStore.dms?.wrongPinTriesLimit
  }

  /** Resumes a lock that an earlier run left in the cache. */
  async initModal() {
    // After the wrong PINs that are still being counted.
    for (const pinType of [RevudaPinType.purchase, RevudaPinType.parental])
      await this.#updates.run(pinType, () => this.resumeLock(pinType))
    this.isInitiated = true
  }

  async getPinLimit(pinType: PinKind) {
    const keys = keysOf(pinType)
    return { limit: await readNumber(keys.pinItemName), ...keys }
  }

  /** Counts one wrong PIN. */
  setLimitToLocalCache(pinType: PinKind) {
    const isSameHousehold = this.household.watch()
    return this.#updates.run(pinType, async () => {
      // A lock that an earlier run has left may have ended meanwhile, and its count with it.
      await this.resumeLock(pinType)
      const stored = await this.getPinLimit(pinType)
      const limit = stored.limit + 1
      if (!this.wrongPinTriesLimit || !isSameHousehold()) return
      if (limit < this.wrongPinTriesLimit) await this.cache.setItem(stored.pinItemName, limit)
      else await this.lockPin({ ...stored, limit })
    })
  }

  /** Goes on with the time that an earlier run of the application has left. */
  async lockPin({ limit, ...keys }: PinKeys & { limit: number }) {
    const isSameHousehold = this.household.watch()
    const notedAt = await readNumber(keys.timeOutName)
    const remainingMs = (await readNumber(keys.timerName)) * 1000
    const { wrongPinTimeout } = this
    if (!wrongPinTimeout || this.#countdowns.has(keys.pinType) || !isSameHousehold()) return
    const durationMs = wrongPinTimeout * 1000
    const time = remainingMs
      ? new LockCountdown({ remainingMs: Math.min(remainingMs, durationMs), notedAt })
      : LockCountdown.start(durationMs)
    this.cache.setItem(keys.pinItemName, limit)
    this.setPinLock(keys.pinType, true)
    const tickInTurn = () => this.#updates.run(keys.pinType, () => this.tick(keys)).catch(logLockFailure)
    const timer = setInterval(tickInTurn, TICK_MS)
    this.#countdowns.set(keys.pinType, { time, timer })
    await this.tick(keys)
  }

  resetPinLock(pinType: PinKind) {
    const keys = keysOf(pinType)
    return this.#updates.run(pinType, () => this.endLock(keys))
  }

  @action setPinLock(pinType: PinKind, isLocked: boolean) {
    if (pinType === RevudaPinType.purchase) this.isPurchasePinLocked = isLocked
    else this.isParentalPinLocked = isLocked
  }

  @action setPinTimeout(update: Omit<PinKeys, 'pinItemName'> & { timeOut: number; timeStamp: number }) {
    this.cache.setItem(update.timeOutName, update.timeStamp)
    this.cache.setItem(update.timerName, update.timeOut)
    if (update.pinType === RevudaPinType.purchase) this.purchasePinTimeout = update.timeOut
    else this.parentalPinTimeout = update.timeOut
  }

  getTimeout(pinType: PinKind) {
    return pinType === RevudaPinType.purchase ? this.purchasePinTimeout : this.parentalPinTimeout
  }

  /** The cache keeps the household's locks, for when it signs in again. */
  @action protected forgetLocks() {
    this.household.dropPending()
    for (const pinType of this.#countdowns.keys()) this.stopCountdown(pinType)
    this.isPurchasePinLocked = false
    this.isParentalPinLocked = false
    this.purchasePinTimeout = 0
    this.parentalPinTimeout = 0
  }

  private async resumeLock(pinType: PinKind) {
    const count = await this.getPinLimit(pinType)
    if (!this.wrongPinTriesLimit || !this.wrongPinTimeout) return
    const isLocked = count.limit >= this.wrongPinTriesLimit
    this.setPinLock(pinType, isLocked)
    if (isLocked) await this.lockPin(count)
  }

  private async tick(keys: PinKeys) {
    const left = this.#countdowns.get(keys.pinType)?.time.read()
    if (!left) return
    this.setPinTimeout({ ...keys, timeOut: Math.ceil(left.remainingMs / 1000), timeStamp: left.notedAt })
    if (left.remainingMs === 0) await this.endLock(keys)
  }

  private async endLock({ pinType, pinItemName, timeOutName, timerName }: PinKeys) {
    this.setPinLock(pinType, false)
    this.stopCountdown(pinType)
    await Promise.all([pinItemName, timeOutName, timerName].map(key => this.cache.removeItem(key)))
  }

  private stopCountdown(pinType: PinKind) {
    clearInterval(this.#countdowns.get(pinType)?.timer)
    this.#countdowns.delete(pinType)
  }
}
