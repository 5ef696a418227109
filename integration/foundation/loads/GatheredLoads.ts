import { sliceArrayOnChunks } from '../utils/pages'

const IDS_PER_REQUEST = 100
/** A slow request holds the next one back no longer than this, and two of them sixteen times as long. */
const FIRST_WAIT_MS = 300

/**
 * Asks for the records of several callers together, such as the prices of all rails of a page. The first request goes
 * out at once; ids that come while it is under way share the next one.
 */
export class GatheredLoads<Id, Item> {
  readonly #request: (ids: readonly Id[]) => Promise<readonly Item[]>
  #underWay: Promise<void> | undefined
  #underWayCount = 0
  #next: { ids: Set<Id>; items: Promise<readonly Item[]> } | undefined

  constructor(request: (ids: readonly Id[]) => Promise<readonly Item[]>) {
    this.#request = request
  }

  /** Gives the other callers' items, too. A request that fails fails for each of its callers. */
  load(ids: readonly Id[]): Promise<readonly Item[]> {
    if (!this.#underWay) return this.#send(ids)
    this.#next ??= this.#prepareNext(this.#underWay)
    for (const id of ids) this.#next.ids.add(id)
    return this.#next.items
  }

  #prepareNext(underWay: Promise<void>) {
    const ids = new Set<Id>()
    let timer: ReturnType<typeof setTimeout> | undefined
    const tooLong = new Promise<void>(resolve => {
      timer = setTimeout(resolve, FIRST_WAIT_MS * 16 ** (this.#underWayCount - 1))
    })
    const items = Promise.race([underWay, tooLong]).then(() => {
      clearTimeout(timer)
      this.#next = undefined
      return this.#send([...ids])
    })
    return { ids, items }
  }

  #send(ids: readonly Id[]) {
    const items = Promise.all(sliceArrayOnChunks(ids, IDS_PER_REQUEST).map(this.#request)).then(lists => lists.flat())
    this.#underWayCount++
    const end = () => {
      this.#underWayCount--
      if (this.#underWay === underWay) this.#underWay = undefined
    }
    const underWay: Promise<void> = items.then(end, end)
    this.#underWay = underWay
    return items
  }
}
