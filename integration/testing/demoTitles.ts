import { buildCatalogue } from '../../local-service/catalogue/buildCatalogue'
import { MEDIA_TYPES } from '../../local-service/catalogue/mediaTypes'
import type { WireAsset } from '../../local-service/wire'

/** What the integration layer's details store needs to look an asset up. */
export interface DemoTitle {
  id: number
  type: 'Movie' | 'Series' | 'Episode' | 'Program'
}

const catalogue = buildCatalogue(new Date())

const idOf = (asset: WireAsset | undefined): number => {
  if (!asset) throw new Error('The demo catalogue has no such title')
  return asset.id
}

const findByName = (type: 'Movie' | 'Series' | 'Episode', name: string): DemoTitle => ({
  type,
  id: idOf(
    [...catalogue.assets.values()].find(asset => asset.type === MEDIA_TYPES[type] && asset.name.startsWith(name)),
  ),
})

export const film = (name: string) => findByName('Movie', name)
export const series = (name: string) => findByName('Series', name)
export const episode = (name: string) => findByName('Episode', name)

/** Seconds. A programme that starts or ends sooner than this could change its state during a test. */
const MARGIN = 300

/** The programme nearest to now that is in that state, on the first channel that has one. */
export const programme = (
  state: 'past' | 'live' | 'future',
  { isEpisode = false, isMosaic = false } = {},
): DemoTitle => {
  const now = Date.now() / 1000
  const fits = ({ startDate = 0, endDate = 0, metas, tags }: WireAsset) =>
    ({ past: endDate < now, live: startDate < now && endDate > now + MARGIN, future: startDate > now + MARGIN })[
      state
    ] && (isMosaic ? Boolean(tags.MosaicChannelsInfo) : Boolean(metas.SeriesID) === isEpisode && !metas.IsMosaicEvent)
  const found = catalogue.channels.map(({ id }) => catalogue.programmes(id).filter(fits)).find(list => list.length > 0)
  return { type: 'Program', id: idOf(found?.at(state === 'past' ? -1 : 0)) }
}
