import { CATEGORY_TYPE, MEDIA_TYPES } from './catalogue/mediaTypes'
import { toMetas, toTags } from './catalogue/wireValues'
import { BASIC_PLAN, COMPLETE_PLAN, RENTAL_7_DAYS, RENTAL_48_HOURS } from './commerce/products'
import type { Catalogue, WireAsset } from './wire'

export const HOUR = 3600

interface Details extends Partial<Omit<WireAsset, 'metas' | 'tags'>> {
  id: number
  name: string
  metas?: Record<string, string | number | boolean>
  tags?: Record<string, string[]>
}

const asset = ({ metas = {}, tags = {}, ...details }: Details): WireAsset => ({
  objectType: 'RevudaMediaAsset',
  type: MEDIA_TYPES.Movie,
  images: [],
  mediaFiles: [{ objectType: 'RevudaMediaFile', id: details.id * 10, duration: 6000 }],
  createDate: 1_600_000_000,
  updateDate: 1_600_000_000,
  externalId: `ext-${details.id}`,
  ...details,
  metas: toMetas(metas),
  tags: toTags(tags),
})

/** Two channels with a programme each hour for two days around now, and a few of everything else. */
export const buildTestCatalogue = (now: Date): Catalogue => {
  const hour = Math.floor(now.getTime() / 1000 / HOUR) * HOUR
  const channels = [11, 12].map(id =>
    asset({
      id,
      name: `Channel ${id - 10}`,
      objectType: 'RevudaLiveAsset',
      type: MEDIA_TYPES.Linear,
      metas: { ChannelNumber: id - 10, ...(id === 12 && { Adult: true }) },
    }),
  )
  const programmes = channels.flatMap(channel =>
    Array.from({ length: 48 }, (_, index) =>
      asset({
        id: channel.id * 1000 + index,
        name: index % 4 ? `News ${index}` : `The Reef ${index / 4}`,
        objectType: 'RevudaProgramAsset',
        type: MEDIA_TYPES.Program,
        startDate: hour + (index - 24) * HOUR,
        endDate: hour + (index - 23) * HOUR,
        linearAssetId: channel.id,
        epgId: String(channel.id * 1000 + index),
        enableCdvr: true,
        enableStartOver: true,
        enableCatchUp: true,
        mediaFiles: [],
        metas: index % 4 ? {} : { SeriesID: 'reef', EpisodeNumber: index / 4, SeasonNumber: index < 24 ? 1 : 2 },
      }),
    ),
  )
  const media = [
    asset({ id: 21, name: 'The Open Sea', metas: { Year: 1999 }, tags: { Genre: ['Drama', 'Adventure'] } }),
    asset({ id: 22, name: 'Sea Fever', metas: { Year: 2021 }, tags: { Genre: ['Thriller'], Actors: ['Ana Sea'] } }),
    asset({ id: 23, name: "L'Été, it's late", metas: { Adult: true }, tags: { Genre: ["Rock'n'Roll"] } }),
    asset({ id: 24, name: 'Plain', metas: { Year: 2010 }, tags: { Actors: ['Ana Seabright'] } }),
    asset({ id: 30, name: 'Lighthouse', type: MEDIA_TYPES.Series, metas: { SeriesID: 'light' } }),
    ...[1, 2, 10].map(episode =>
      asset({
        id: 30 + episode,
        name: `Night ${episode}`,
        type: MEDIA_TYPES.Episode,
        metas: { SeriesID: 'light', SeasonNumber: 1, EpisodeNumber: episode },
      }),
    ),
    asset({ id: 90, name: 'Sea page', type: CATEGORY_TYPE, metas: { CategoryId: '5' } }),
  ]
  return {
    assets: new Map([...channels, ...media].map(item => [item.id, item])),
    channels,
    programmes: id => programmes.filter(({ linearAssetId }) => linearAssetId === id),
    programme: id => programmes.find(programme => programme.id === id),
    collections: new Map([
      [1, { id: 1, name: 'Picked', assetIds: [24, 21, 22] }],
      [2, { id: 2, name: 'Dramas', wsql: "Genre='drama'" }],
    ]),
    offers: new Map([
      [21, { rentals: [RENTAL_48_HOURS, RENTAL_7_DAYS] }],
      [22, { subscriptions: [BASIC_PLAN] }],
      [24, { subscriptions: [COMPLETE_PLAN] }],
    ]),
  }
}
