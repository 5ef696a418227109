import { action, observable } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaPinType } from '../../../service-client/types/users'
import { stores } from '../../container'
import { getCacheValue, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { maskSecrets } from '../../foundation/privacy/mask'
import { KeyedQueue } from '../../foundation/utils/KeyedQueue'
import { LatestCall } from '../../foundation/utils/LatestCall'

export type PinKind = `${RevudaPinType}`

/** Cache keys of one kind of PIN. */
interface PinKeys {
  pinType: PinKind
  /** Holds the number of wrong PINs. */
  pinItemName: string
  /** Holds the time of the countdown's last update, in milliseconds since 1970. */
  timeOutName: string
  /** Holds the seconds that remained at that time. */
  timerName: string
}

const TICK_MS = 5000

const keysOf = (pinType: PinKind): PinKeys => ({
  pinType,
  pinItemName: `${pinType}PinLimit`,
  timeOutName: `${pinType}PinTimeout`,
  timerName: `${pinType}PinTimer`,
})

const readNumber = async (key: string) => (await getCacheValue<number>(key, 0)) ?? 0

const secondsSince = (timeMs: number) => (getNow() - timeMs) / 1000

/** For updates of the lock that nobody awaits. */
export const logLockFailure = (error: unknown) => console.warn('PIN lock not updated', maskSecrets(error))

/**
 * Counts wrong PINs in the cache and locks a kind of PIN for a while after too many. A lock is information for the
 * screens: PINs are still checked.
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
  readonly #countdowns = new Map<PinKind, ReturnType<typeof setInterval>>()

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
      const stored = await this.getPinLimit(pinType)
      const limit = stored.limit + 1
      if (!this.wrongPinTriesLimit || !isSameHousehold()) return
      if (limit < this.wrongPinTriesLimit) {
        await this.cache.setItem(stored.pinItemName, limit)
        return
      }
      // A lock that ended while the application was closed has left its time, which would shorten this one.
      if (!this.#countdowns.has(pinType)) await this.cache.removeItem(stored.timeOutName)
      await this.lockPin({ ...stored, limit })
    })
  }

  async lockPin({ limit, ...keys }: PinKeys & { limit: number }) {
    const isSameHousehold = this.household.watch()
    const stamp = await readNumber(keys.timeOutName)
    const remainedAtStamp = await readNumber(keys.timerName)
    const { wrongPinTimeout } = this
    if (!wrongPinTimeout || this.#countdowns.has(keys.pinType) || !isSameHousehold()) return
    this.setPinLock(keys.pinType, true)
    this.cache.setItem(keys.pinItemName, limit, wrongPinTimeout * 1000)
    const timeOut = stamp ? Math.floor(remainedAtStamp - secondsSince(stamp)) : wrongPinTimeout
    // A clock that was set back must not prolong the lock.
    this.setPinTimeout({ ...keys, timeOut: Math.min(timeOut, wrongPinTimeout), timeStamp: getNow() })
    this.#countdowns.set(
      keys.pinType,
      setInterval(() => this.tick(keys).catch(logLockFailure), TICK_MS),
    )
  }

  resetPinLock(pinType: PinKind) {
    const { pinItemName, timeOutName, timerName } = keysOf(pinType)
    return this.#updates.run(pinType, async () => {
      this.setPinLock(pinType, false)
      this.stopCountdown(pinType)
      await Promise.all([pinItemName, timeOutName, timerName].map(key => this.cache.removeItem(key)))
    })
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

  /** The cache entries are removed by the sign-out itself. */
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
    if (!this.wrongPinTriesLimit) return
    const isLocked = count.limit >= this.wrongPinTriesLimit
    this.setPinLock(pinType, isLocked)
    if (isLocked) await this.lockPin(count)
  }

  private async tick(keys: PinKeys) {
    const countdown = this.#countdowns.get(keys.pinType)
    const stamp = await readNumber(keys.timeOutName)
    if (countdown !== this.#countdowns.get(keys.pinType)) return
    const passed = Math.max(secondsSince(stamp), 0)
    const timeOut = Math.max(Math.floor(this.getTimeout(keys.pinType) - passed), 0)
    this.setPinTimeout({ ...keys, timeOut, timeStamp: getNow() })
    if (timeOut === 0) await this.resetPinLock(keys.pinType)
  }

  private stopCountdown(pinType: PinKind) {
    clearInterval(this.#countdowns.get(pinType))
    this.#countdowns.delete(pinType)
  }
}
