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
/** Seconds; more than the nearly full recorder of the account `hoarder` has room for. */
const MIN_LENGTH = 1800

type State = 'past' | 'live' | 'future'

const isInState = (state: State, { startDate = 0, endDate = 0 }: WireAsset) => {
  const now = Date.now() / 1000
  if (state === 'live') return startDate < now && endDate > now + MARGIN
  return endDate - startDate >= MIN_LENGTH && (state === 'past' ? endDate < now : startDate > now + MARGIN)
}

/** The programme nearest to now that is in that state, on the first channel that has one. */
export const programme = (state: State, { isEpisode = false, isMosaic = false } = {}): DemoTitle => {
  const isOfKind = ({ metas, tags }: WireAsset) =>
    isMosaic ? Boolean(tags.MosaicChannelsInfo) : Boolean(metas.SeriesID) === isEpisode && !metas.IsMosaicEvent
  for (const channel of catalogue.channels) {
    const found = catalogue.programmes(channel.id).filter(asset => isInState(state, asset) && isOfKind(asset))
    if (found.length > 0) return { type: 'Program', id: idOf(found.at(state === 'past' ? -1 : 0)) }
  }
  throw new Error(`The demo guide has no such ${state} programme`)
}
