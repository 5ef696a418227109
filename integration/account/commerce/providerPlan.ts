import type { NormalizedPackage } from '../../catalogue/assets/assetToPackage'
import type { NormalizedSubscription } from '../../catalogue/assets/offers'
import type { ProviderData } from '../../foundation/dms/providers'
import { MediaType } from '../../foundation/dms/vocabulary'

/** A provider's plan isn't sold by the service: it comes with other subscriptions, so it has no id and no price. */
export const addProviderPlanToSubscriptions = (settings?: ProviderData): NormalizedSubscription | undefined =>
  settings?.metaValue ? { provider: settings.metaValue, title: settings.title, price: {} } : undefined

/** Stands in for the package that such a plan lacks. */
export const toProviderPackage = (title = ''): NormalizedPackage => ({
  id: 0,
  startDate: 0,
  endDate: 0,
  title,
  description: '',
  image: '',
  images: {},
  priceDescription: '',
  disclaimer: '',
  subscriptionId: 0,
  basePackageId: 0,
  catalogStartDateTime: '',
  playbackEndDateTime: '',
  tags: {},
  mediaType: MediaType.Package,
  externalId: '',
  adult: false,
  metas: {},
  parentalRating: 0,
  type: 0,
})
