import { action, observable, runInAction } from 'mobx'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { PurchaseStates } from '../household/paymentRouter'
import { PinStore } from './PinStore'
import { ParentalPinType, type PinCheck, PinValidateStatus, type PinValidation } from './pinTypes'

interface RatedAsset {
  id?: number | string
  parentalRating?: number
  linear?: { id?: number }
  linearAssetId?: number
}

/** The PIN store that the application uses. An entered PIN holds until it is cleared. */
export class ParentalPinStoreDepreciated extends PinStore {
  /** The channel for which the parental PIN was last entered; 0 for none. */
  @observable accessor lastWatchedLinear = 0

  isBlockByParentRating({ parentalRating = 0, linear, linearAssetId, id }: RatedAsset) {
    if (this.parentalPinEntered.parental || this.ageThreshold === undefined) return false
    return parentalRating > this.ageThreshold && this.lastWatchedLinear !== (linear?.id || linearAssetId || id || -1)
  }

  @action
  @errorHandling()
  clearLastWatchedLinear() {
    this.lastWatchedLinear = 0
  }

  /** Clearing the adult PIN also clears the parental one. */
  @action
  @errorHandling()
  clearParentalPin(kind: `${ParentalPinType}`) {
    this.parentalPinEntered.parental = false
    if (kind === ParentalPinType.adult) this.parentalPinEntered.adult = false
  }

  @action
  @errorHandling()
  async validateParentalPin(pin: string, kind: `${ParentalPinType}`, channelId?: number): Promise<PinCheck> {
    const refusal = await this.enterParentalPin(pin, kind)
    if (refusal) return { state: PurchaseStates.error, ...refusal }
    runInAction(() => {
      this.lastWatchedLinear = channelId || 0
    })
    return { state: PurchaseStates.ok }
  }

  /** Has the signature of `ParentalPinStore.validatePin`; the entity has no effect here. */
  @action
  @errorHandling()
  async validatePin(pin: string, kind: `${ParentalPinType}`, _entity?: object): Promise<PinValidation> {
    const refusal = await this.enterParentalPin(pin, kind)
    return refusal ? { state: PinValidateStatus.error, ...refusal } : { state: PinValidateStatus.ok }
  }

  @action forgetHousehold() {
    this.forgetPins()
    this.lastWatchedLinear = 0
  }
}
