import type { Catalogue, WireAsset } from '../wire'
import { FILES_FORMAT, MEDIA_TYPES } from './mediaTypes'
import { toImages, toMetas, toTags } from './wireValues'

export const buildCatalogue = (now: Date): Catalogue => {
  const created = Math.floor(now.getTime() / 1000) - 86_400
  const asset = (id: number, type: number, name: string): WireAsset => ({
    objectType: type === MEDIA_TYPES.Linear ? 'RevudaLiveAsset' : 'RevudaMediaAsset',
    id,
    type,
    name,
    description: name,
    images: toImages(String(id), ['16x9', '2x3', '1x1']),
    mediaFiles: [
      {
        objectType: 'RevudaMediaFile',
        id: id * 10,
        assetId: id,
        type: type === MEDIA_TYPES.Linear ? FILES_FORMAT.LIVE[0] : FILES_FORMAT.VOD[0],
        url: `/media/${id}`,
      },
    ],
    metas: toMetas({ ChannelNumber: type === MEDIA_TYPES.Linear ? id - 11_000 : undefined }),
    tags: toTags({ Genre: ['Drama'] }),
    createDate: created,
    updateDate: created,
    externalId: String(id),
  })
  const channels = [asset(11_001, MEDIA_TYPES.Linear, 'Lumo One'), asset(11_002, MEDIA_TYPES.Linear, 'Lumo Two')]
  const films = ['The Salt Road', 'Harbour Lights'].map((name, i) => asset(20_001 + i, MEDIA_TYPES.Movie, name))
  return {
    assets: new Map([...channels, ...films].map(item => [item.id, item])),
    channels,
    programmes: () => [],
    programme: () => undefined,
    collections: new Map([[1001, { id: 1001, name: 'All channels', assetIds: channels.map(({ id }) => id) }]]),
  }
}
