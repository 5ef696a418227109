import { action, computed, observable, runInAction } from 'mobx'
import { RevudaPinType } from '../../../service-client/types/users'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import { errorHandling } from '../../foundation/errors/errorHandling'
import type { MenuItem } from '../../foundation/menuItems/menuItem'
import { PurchaseStates } from '../household/paymentRouter'
import { type PinFailure, pinUpdateParental, pinUpdatePurchase } from '../household/pins'
import { getAgeLimit, isPurchaseLocked } from '../user/locks'
import { isPinRefused, parentalPinValidate, purchasePinValidate } from './checkPin'
import { logLockFailure, type PinKind, PinLockStore } from './PinLockStore'
import { ParentalPinType, type PinCheck, type PinRefusal } from './pinTypes'

/** What the two parental PIN stores share: checking and changing PINs, and which ones were entered. */
export abstract class PinStore extends PinLockStore {
  static moduleName = 'ParentalPinStore'

  /** The purchase PIN was accepted and hasn't been spent on a purchase yet. */
  @observable accessor purchasePinEntered = false
  @observable accessor parentalPinEntered: Record<ParentalPinType, boolean> = { adult: false, parental: false }

  /** The age threshold that stands for no restriction. */
  readonly noThresholdAge = '1000'

  @computed get ageThreshold() {
    return getAgeLimit()
  }

  @computed get pinForPurchase() {
    return isPurchaseLocked()
  }

  get appStore() {
    return stores.appStore
  }

  /** Takes a page store or an asset. */
  isBlockByAdult(item: { parentalPinProtected?: boolean; isAdult?: boolean }) {
    return Boolean(item.parentalPinProtected || item.isAdult) && !this.parentalPinEntered.adult
  }

  @action
  @errorHandling({ isToldByScreen: true })
  async updateParentalPin(pin: string) {
    return firstValue(pinUpdateParental(pin))
  }

  @action
  @errorHandling({ isToldByScreen: true })
  async updatePurchasePin(pin: string) {
    return firstValue(pinUpdatePurchase(pin))
  }

  @action
  @errorHandling()
  async validatePurchasePin(pin: string): Promise<PinCheck> {
    const refusal = await this.check(RevudaPinType.purchase, purchasePinValidate(pin))
    runInAction(() => {
      this.purchasePinEntered = !refusal
    })
    return refusal ? { state: PurchaseStates.error, ...refusal } : { state: PurchaseStates.ok }
  }

  /** Whether a menu link leads to a PIN-protected page; undefined when there is no such page. */
  @errorHandling()
  async checkMenuParentalPin({ typeOfAppLink, inAppLink }: Pick<MenuItem, 'typeOfAppLink' | 'inAppLink'>) {
    if (typeOfAppLink !== 'page') return false
    const page = stores.appStore.rootStore?.children.find(
      ({ type, referenceId }) => type === UIDAStructureTypeEnum.page && referenceId === inAppLink,
    )
    return page && 'parentalPinProtected' in page ? Boolean(page.parentalPinProtected) : undefined
  }

  /** The next purchase needs the PIN again. */
  @action spendPurchasePin() {
    this.purchasePinEntered = false
  }

  /** Marks the PIN as entered when the service accepts it; returns the refusal otherwise. */
  protected async enterParentalPin(pin: string, kind: `${ParentalPinType}`) {
    const refusal = await this.check(RevudaPinType.parental, parentalPinValidate(pin))
    if (!refusal)
      runInAction(() => {
        this.parentalPinEntered.parental = true
        if (kind === ParentalPinType.adult) this.parentalPinEntered.adult = true
      })
    return refusal
  }

  @action protected forgetPins() {
    this.forgetLocks()
    this.purchasePinEntered = false
    this.parentalPinEntered = { adult: false, parental: false }
  }

  /** Counts a wrong PIN, or ends the lock after a right one, without waiting for either. */
  private async check(kind: PinKind, validation: Promise<void>): Promise<PinRefusal | undefined> {
    const isSameHousehold = this.household.watch()
    const failure = await validation.then(
      () => undefined,
      (failure: PinFailure) => failure,
    )
    if (!isSameHousehold()) return { message: 'The viewer has signed out', isUnchecked: true }
    if (!failure) {
      this.resetPinLock(kind).catch(logLockFailure)
      return undefined
    }
    const refusal = { message: failure.message, code: failure.error }
    if (!isPinRefused(failure)) return { ...refusal, isUnchecked: true }
    this.setLimitToLocalCache(kind).catch(logLockFailure)
    return refusal
  }
}
