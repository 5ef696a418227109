import type { Entity } from '../../catalogue/entities/Entity'
import { stores } from '../../container'
import { ParentalPinType } from './pinTypes'

/** An entered PIN stops covering anything above the asset that the viewer has moved on to. */
export const lowerPinClearance = (asset: Entity | undefined) => {
  if (stores.appParamsStore.params.useParentalPinStoreDepreciated) return
  const pins = stores.parentalPinStore
  if (!asset?.isAdult) pins.clearParentalPin(ParentalPinType.adult)
  pins.lastParentalPinEnteredValue = Math.min(pins.lastParentalPinEnteredValue, asset?.parentalRating ?? 0)
}
