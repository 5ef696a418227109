import { getOrAdd } from '../getOrAdd'
import type { Catalogue, WireAsset } from '../wire'

interface Spellings {
  metas: string[]
  tags: string[]
}

interface ChannelProgrammes {
  /** By start. */
  list: WireAsset[]
  /** The longest programme's seconds. It limits how far back a search for running programmes must look. */
  longest: number
}

/** Finds programmes by channel and time, and metas and tags in any spelling, without walking the whole catalogue. */
export class CatalogueIndex {
  private static readonly all = new WeakMap<Catalogue, CatalogueIndex>()

  static of(catalogue: Catalogue) {
    return getOrAdd(CatalogueIndex.all, catalogue, () => new CatalogueIndex(catalogue))
  }

  private readonly channels = new Map<number, ChannelProgrammes>()
  private readonly names = new Map<string, Spellings>()
  private readonly known = { metas: new Set<string>(), tags: new Set<string>() }

  private files: Map<unknown, WireAsset> | undefined

  private constructor(private readonly catalogue: Catalogue) {
    this.registerSpellings(catalogue.assets.values())
  }

  /** The names under which assets carry a field that a query gives in lower case. */
  spellings(field: string): Spellings {
    return this.names.get(field) ?? { metas: [], tags: [] }
  }

  /** In alphabetical order. */
  get tagNames() {
    return [...this.known.tags].sort()
  }

  /** A channel's programmes that overlap the interval, ordered by start. */
  programmes(channelId: number, from = -Infinity, to = Infinity) {
    const { list, longest } = this.channel(channelId)
    const first = firstAtOrAfter(list, from - longest)
    const last = firstAtOrAfter(list, to + 1)
    return first === 0 && last === list.length ? list : list.slice(first, last)
  }

  /** The film, episode or channel that a media file belongs to. */
  assetOfFile(id: number) {
    this.files ??= new Map(
      [...this.catalogue.assets.values()].flatMap(asset => asset.mediaFiles.map(file => [file.id, asset])),
    )
    return this.files.get(id)
  }

  private channel(id: number) {
    return getOrAdd(this.channels, id, () => {
      const list = this.catalogue.programmes(id)
      let longest = 0
      for (const { startDate = 0, endDate = 0 } of list) longest = Math.max(longest, endDate - startDate)
      this.registerSpellings(list)
      return { list, longest }
    })
  }

  /** Registers the meta and tag spellings of assets that weren't looked up by channel. */
  registerSpellings(assets: Iterable<WireAsset>) {
    for (const asset of assets) {
      for (const name in asset.metas) this.learnName(name, 'metas')
      for (const name in asset.tags) this.learnName(name, 'tags')
    }
  }

  private learnName(name: string, place: keyof Spellings) {
    if (this.known[place].has(name)) return
    this.known[place].add(name)
    getOrAdd(this.names, name.toLowerCase(), () => ({ metas: [], tags: [] }))[place].push(name)
  }
}

const firstAtOrAfter = (programmes: WireAsset[], time: number) => {
  let low = 0
  let high = programmes.length
  while (low < high) {
    const middle = (low + high) >> 1
    if ((programmes[middle]?.startDate ?? 0) < time) low = middle + 1
    else high = middle
  }
  return low
}
