import { BASIC_PLAN, CINEMA_ADD_ON, COMPLETE_PLAN, SPORT_ADD_ON } from '../commerce/products'
import type { Catalogue, Offer, WireAsset } from '../wire'
import { startOfDay } from './calendar'
import { CHANNELS } from './channels'
import { buildCollections } from './collections'
import { buildLinks, buildLogos, buildPackages, buildPeople } from './extras'
import { Guide, type GuideChannel, MULTIVIEWS } from './guide'
import { buildLineUp } from './lineUp'
import { MEDIA_TYPES } from './mediaTypes'
import { pictureKey } from './pictureKeys'
import type { ChannelPlan } from './readTable'
import { buildTutorial, GERMAN_TUTORIAL_ID, TUTORIAL_ID } from './tutorial'
import { buildVod, mediaFile } from './vod'
import { toImages, toMetas, toTags } from './wireValues'

const FIRST_CHANNEL = 11_001
const FIRST_ANGLE = 12_001
const DAY = 86_400

/** The catalogue as of one day. Each channel's programmes are built on first use. */
export const buildCatalogue = (now: Date, channelCount?: number): Catalogue => {
  const today = startOfDay(now)
  const created = Math.floor(today.getTime() / 1000) - 200 * DAY
  const guideChannels = [
    ...buildLineUp(channelCount).map((plan, place) => ({
      plan,
      asset: toChannelAsset(plan, FIRST_CHANNEL + place, created),
    })),
    ...buildAngles(created),
  ]
  const channels = guideChannels.map(({ asset }) => asset)
  const vod = buildVod(Math.floor(today.getTime() / 1000))
  const assets = [
    ...vod.assets,
    ...channels,
    ...buildPackages(created),
    ...buildPeople(created),
    ...buildLogos(created),
    ...buildLinks(created),
  ]
  const guide = new Guide(guideChannels, today)
  const tutorials = [TUTORIAL_ID, GERMAN_TUTORIAL_ID].map(id => buildTutorial(id, created))
  return {
    assets: new Map([...assets, ...tutorials].map(asset => [asset.id, asset])),
    channels,
    programmes: guide.programmes,
    programme: guide.programme,
    collections: buildCollections(assets, { channels, programmes: guide.programmes }, today),
    offers: new Map([...vod.offers, ...guideChannels.flatMap(channelOffer)]),
  }
}

/** Guide and zapper list it, with a cart, for households without the cinema add-on. */
const ADVERTISED_CHANNEL = 24

const toChannelAsset = (plan: ChannelPlan, id: number, created: number): WireAsset => {
  const { number, name, genre, synopsis, rights } = plan
  return {
    objectType: 'RevudaLiveAsset',
    id,
    type: MEDIA_TYPES.Linear,
    name,
    description: synopsis,
    images: toImages(pictureKey('channel', plan.logoOf ?? name), ['16x9', '1x1', 'background', 'title_card']),
    mediaFiles: [mediaFile(id, 'LIVE')],
    metas: toMetas({
      ChannelNumber: number,
      Adult: genre === 'Adult' ? '1' : '0',
      LinearChannelType: MULTIVIEWS.has(number) ? 'mosaic' : undefined,
      MosaicSupport: MULTIVIEWS.has(number) ? '1' : undefined,
      RepresentPackage: number === ADVERTISED_CHANNEL ? '1' : undefined,
      // Channels with catch-up but without trick-play block fast-forward.
      Block_Fast_Forward: rights.catchUp && !rights.trickPlay ? '1' : undefined,
    }),
    tags: toTags({
      Genre: [genre],
      ParentalRating: [String(plan.age)],
      AudioLanguage: ['English'],
      Quality: [number < 40 ? 'UHD' : 'HD'],
    }),
    createDate: created,
    updateDate: created,
    externalId: `channel-${number}`,
    /** Minutes. */
    catchUpBuffer: rights.catchUp ? 7 * 24 * 60 : 0,
    enableTrickPlay: rights.trickPlay,
  }
}

/** One hidden channel, without a number, for each further camera angle of a multiview. */
const buildAngles = (created: number): GuideChannel[] =>
  [...MULTIVIEWS].flatMap(([number, { angles }]) => {
    const plan = CHANNELS.find(channel => channel.number === number) as ChannelPlan
    return angles.slice(1).map((name, i) => {
      const angle = i + 1
      const asset = toChannelAsset(plan, FIRST_ANGLE + number * 10 + angle, created)
      const { ChannelNumber: _, MosaicSupport: __, ...metas } = asset.metas
      return {
        plan,
        angle,
        asset: {
          ...asset,
          name: `${plan.name}: ${name}`,
          metas: { ...metas, ...toMetas({ LinearChannelType: 'hidden' }) },
          externalId: `channel-${number}-${angle}`,
        },
      }
    })
  })

/** Sport beyond the first channel is an add-on that the demo household hasn't bought. */
const channelOffer = ({ plan: { number, genre }, asset }: GuideChannel): [number, Offer][] => {
  if (number === 31) return [[asset.id, { subscriptions: [SPORT_ADD_ON, COMPLETE_PLAN] }]]
  if (genre === 'News' || genre === 'Regional') return []
  const subscriptions = genre === 'Movies' ? [CINEMA_ADD_ON, COMPLETE_PLAN] : [BASIC_PLAN, COMPLETE_PLAN]
  return [[asset.id, { subscriptions }]]
}
