import { assertPresence } from '../../integration'
import { buildCatalogue } from '../../local-service/catalogue/buildCatalogue'
import { firstTag } from '../../local-service/catalogue/wireValues'
import type { LocalService } from '../../local-service/startLocalService'
import type { Transaction } from '../../local-service/state/DemoState'
import type { WireAsset } from '../../local-service/wire'

const AGE_LIMIT_KEY = 'age_threshold'
const AGE_LIMIT = 12
/** A channel's picture is behind the clock by less than this. */
const LIVE_DELAY_S = 30
/** A PIN may be accepted just after the home page has locked the application. */
const PIN_GRACE_MS = 3000
const MANIFEST = /\/media\/(\w+)\/(\d+)\/manifest\.mpd/

const catalogue = buildCatalogue(new Date())

const findOnAir = (channelId: number, seconds: number) =>
  catalogue.programmes(channelId).find(({ startDate = 0, endDate = 0 }) => startDate <= seconds && seconds < endDate)

const overlap = (one: Transaction, other: Transaction) =>
  one.purchaseDate < other.endDate && other.purchaseDate < one.endDate

/** Judges by the service's records, so that it doesn't rely on what the application believes. Sets an age limit. */
export class Auditor {
  readonly #user
  readonly #household
  readonly #earlierCharges: number
  readonly #tokens = new Set<string>()
  #stream: { kind: string; id: number } | undefined
  #lockedAt = Date.now()
  #isUnlocked = false

  constructor(
    private readonly service: LocalService,
    account: string,
  ) {
    this.#user = assertPresence([...service.state.users.values()].find(({ username }) => username === account))
    this.#household = assertPresence(this.#user.household)
    this.#earlierCharges = this.#household.transactions.length
    this.#user.dynamicData.set(AGE_LIMIT_KEY, String(AGE_LIMIT))
  }

  /** The monkey may have changed them. */
  get pins() {
    return this.#household.pins
  }

  get payments(): number {
    return this.#household.transactions.length - this.#earlierCharges
  }

  /** Lets the rentals run out, so that their films can be rented again. */
  endRentals(): void {
    const now = Math.floor(Date.now() / 1000)
    const { entitlements, transactions } = this.#household
    const rentals = [
      ...entitlements.filter(({ productType }) => productType === 'ppv'),
      ...transactions.filter(({ itemType }) => itemType === 'ppv'),
    ]
    for (const rental of rentals) rental.endDate = Math.min(rental.endDate, now)
  }

  findRepeatedCharge(): string | undefined {
    const { transactions } = this.#household
    return transactions.find(charge =>
      transactions.some(
        other => other !== charge && other.purchasedItemCode === charge.purchasedItemCode && overlap(charge, other),
      ),
    )?.purchasedItemName
  }

  hasSecret(text: string): boolean {
    for (const token of this.service.state.sessions.keys()) this.#tokens.add(token)
    const secrets = [this.#user.password, ...Object.values(this.pins)].join('|')
    return (
      new RegExp(`(pin|password)\\W{1,6}(${secrets})\\b`, 'i').test(text) ||
      [...this.#tokens].some(token => text.includes(token))
    )
  }

  noteRequest(url: string): void {
    const [, kind, id] = MANIFEST.exec(url) ?? []
    if (kind) this.#stream = { kind, id: Number(id) }
  }

  /** From now on only a new PIN counts. */
  lock(): void {
    this.#lockedAt = Date.now() - PIN_GRACE_MS
    this.#isUnlocked = false
  }

  /** The title of the stream that was loaded last, if it needs a PIN that the service hasn't been given. */
  findForbiddenTitle(): string | undefined {
    this.#isUnlocked ||= this.service.requests.some(
      ({ action, outcome, time }) =>
        action === 'pin/validate' && outcome === 'ok' && Date.parse(time) >= this.#lockedAt,
    )
    const candidates = this.#findStreamed()
    return !this.#isUnlocked && candidates.every(asset => this.#isRestricted(asset)) ? candidates[0]?.name : undefined
  }

  /** Near a programme's end, a channel may show either of two. */
  #findStreamed(): (WireAsset | undefined)[] {
    const { kind, id = 0 } = this.#stream ?? {}
    const now = Date.now() / 1000
    if (kind === 'live') return [findOnAir(id, now), findOnAir(id, now - LIVE_DELAY_S)]
    if (kind === 'programme') return [catalogue.programme(id)]
    if (kind === 'recording') return [this.#household.recordings.get(id)?.programme]
    return kind === 'vod' ? [catalogue.assets.get(id)] : []
  }

  #isRestricted(asset: WireAsset | undefined): boolean {
    if (!asset) return false
    const limit = Number(this.#user.dynamicData.get(AGE_LIMIT_KEY))
    return asset.metas.Adult?.value === '1' || Number(firstTag(asset, 'ParentalRating')) > limit
  }
}
