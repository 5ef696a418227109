/*
 * Finds out how a playable can be bought: as a single rental, or through a subscription that
 * contains its media file. Rentals go to `rents`. For subscriptions, `OFFER_KINDS` decides which
 * kind is offered, and `describeOffer` loads the package behind the first match to get its titles.
 * The results are written onto the playable itself, and without a media file nothing is requested
 * or changed.
 */
import { getPpvByFileIds } from '../../account/commerce/getPpvList'
import { mediaFileGetSubscription } from '../../account/commerce/getSubscriptions'
import { createSubscriptionEntity } from '../../account/commerce/Subscription'
import { subscriptionsGetAssets } from '../../account/commerce/subscriptionAssets'
import { mediaTypeNumber } from '../../catalogue/assets/mediaTypeNumber'
import type { FilePrice, NormalizedSubscription } from '../../catalogue/assets/offers'
import type { SelectedSubscription } from '../../catalogue/entities/AssetState'
import { createPackageEntity } from '../../catalogue/entities/Package'
import type { PlayableAsset } from '../../catalogue/entities/PlayableAsset'
import { createPpvEntity } from '../../catalogue/entities/Ppv'
import type { VodAsset } from '../../catalogue/entities/VodAsset'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { MediaType } from '../../foundation/dms/vocabulary'

const addRents = async (playable: VodAsset) => {
  const { mediaFileId } = playable
  if (!mediaFileId) return
  const offers = (await firstValue(getPpvByFileIds(mediaFileId))) ?? []
  // Offers that come only with a subscription are not rentals. An empty answer replaces earlier
  // rents with an empty list.
  playable.rents = offers.filter(offer => !offer.isSubscriptionOnly).map(offer => createPpvEntity(offer, mediaFileId))
}

export const addRentPossibilitiesToPlayable = async <List extends readonly VodAsset[]>(playables: List) => {
  // Each playable has its own request, all at the same time. A single failure rejects the whole
  // call, though the others may still set their rents.
  await Promise.all(playables.map(addRents))
  return playables
}

/** The kinds of offers in order of preference, each with the repository's method that picks them. */
const OFFER_KINDS = [
  ['addonForPurchasedBase', 'availableAddonSubscriptionsForPurchasedBase'],
  ['base', 'availableBaseSubscriptions'],
  ['addonForOtherBase', 'availableAddonSubscriptionsForOtherBase'],
] as const

const describeOffer = async (
  type: SelectedSubscription['type'],
  subscription: NormalizedSubscription,
  amount: number,
): Promise<SelectedSubscription | undefined> => {
  const ids = subscription.id ? [subscription.id] : []
  const [asset] = (await firstValue(subscriptionsGetAssets(ids, mediaTypeNumber(MediaType.Package), ''))) ?? []
  // Without the package there is neither an id nor a title to offer.
  if (!asset) return undefined
  const offer = { packageId: asset.id, amount, type }
  if (type === 'base') return { ...offer, baseTitle: asset.title }
  // An add-on needs its base plan's title too, which only the subscription entity can tell.
  const { basePlan } = createSubscriptionEntity(subscription, createPackageEntity(asset))
  return { ...offer, addonTitle: asset.title, baseTitle: basePlan?.packageData?.title }
}

/** Sets the subscriptions that contain the playable, and the one to offer. The price has no part in the choice. */
export const addSubscriptionPossibilitiesToPlayable = async <T extends PlayableAsset>(
  playable: T,
  _price?: FilePrice,
) => {
  const { mediaFileId } = playable
  if (!mediaFileId) return undefined
  const subscriptions = (await firstValue(mediaFileGetSubscription(mediaFileId))) ?? []
  // Set before the early return, so that an empty answer clears the ids of an earlier call.
  playable.subscriptionIds = subscriptions.flatMap(({ id }) => id ?? [])
  if (subscriptions.length === 0) return playable
  for (const [type, pick] of OFFER_KINDS) {
    const offers = stores.subscriptionsRepository[pick](subscriptions)
    if (!offers?.[0]) continue
    // The first kind with an offer wins. With no add-on for the purchased base, two base offers
    // and one add-on for another base, the type is `base`, the amount is 2, and the first of the
    // two is described.
    playable.selectedSubscription = await describeOffer(type, offers[0], offers.length)
    break
  }
  return playable
}
