import { action } from 'mobx'
import { LinkAsAsset } from '../../catalogue/entities/LinkAsAsset'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { PinStore } from './PinStore'
import { ParentalPinType, PinValidateStatus, type PinValidation } from './pinTypes'

interface Rated {
  parentalRating?: number
}

/** The newer PIN store. An entered PIN holds while the viewer stays on one page, and up to one rating. */
export class ParentalPinStore extends PinStore {
  /** The rating up to which the entered parental PIN unblocks assets. */
  lastParentalPinEnteredValue = 0
  /** The page on which, or for which, the parental PIN was last entered. */
  lastPagePinEnteredLink?: string
  lastPageLink?: string

  @action
  @errorHandling()
  async validatePin(pin: string, kind: `${ParentalPinType}`, entity?: Rated): Promise<PinValidation> {
    const refusal = await this.enterParentalPin(pin, kind)
    if (refusal) return { state: PinValidateStatus.error, ...refusal }
    if (kind === ParentalPinType.parental) this.lastParentalPinEnteredValue = entity?.parentalRating ?? 0
    this.lastPagePinEnteredLink =
      entity instanceof LinkAsAsset ? entity.data.linkItem?.inAppLink : (this.lastPageLink ?? '')
    return { state: PinValidateStatus.ok }
  }

  /** Reports the page that is shown. Any other page than the one the PIN was entered for forgets the PIN. */
  setLastPageLink(link?: string) {
    if (!link || link !== this.lastPagePinEnteredLink) this.clearPinCodes()
    this.lastPageLink = link
  }

  isBlockByParentRating({ parentalRating = 0 }: Rated) {
    if (this.parentalPinEntered.adult || this.ageThreshold === undefined) return false
    return parentalRating > Math.max(this.ageThreshold, this.lastParentalPinEnteredValue)
  }

  @action
  @errorHandling()
  clearPinCodes() {
    this.parentalPinEntered.adult = false
    this.parentalPinEntered.parental = false
    this.lastParentalPinEnteredValue = 0
  }

  @action
  @errorHandling()
  clearParentalPin(kind: `${ParentalPinType}`) {
    this.parentalPinEntered[kind] = false
  }

  @action forgetHousehold() {
    this.forgetPins()
    this.lastParentalPinEnteredValue = 0
    this.lastPagePinEnteredLink = undefined
    this.lastPageLink = undefined
  }
}
