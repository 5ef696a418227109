/*
 * Builds the state that the service starts from, with one well-used household and the special
 * accounts beside it. `createDemoState` creates the household and its two users, then passes the
 * same objects to helpers that change them in place: purchases first, then recordings, then
 * bookmarks and favourites that depend on both. Times are set relative to `now`, so the history
 * looks equally recent at any start. Content is picked from the catalogue by position, and a pick
 * that doesn't exist is skipped.
 */
import { MEDIA_TYPES } from '../catalogue/mediaTypes'
import { activeEntitlements, findAccess, offerOf } from '../commerce/access'
import { BASIC_PLAN, CINEMA_ADD_ON, RENTALS, SUBSCRIPTIONS } from '../commerce/products'
import { buySubscription, rentAsset } from '../commerce/purchase'
import { createDemoPartner } from '../partner/createPartners'
import type { Catalogue, WireAsset } from '../wire'
import { addAdministrators } from './addAdministrators'
import { addCaseAccounts } from './caseAccounts'
import { createHousehold } from './createHousehold'
import { type AssetKind, bookmarkKey, type DemoState, type Household, type User } from './DemoState'
import { durationOf } from './recordings'
import { recordSomething } from './recordSomething'
import { createSignIns } from './SignIns'
import { createUser } from './sessions'

const HOUR = 3600
const DAY = 24 * HOUR

/** The demo household as it is at every start: it has watched, recorded and bought a few things already. */
export const createDemoState = (catalogue: Catalogue, now: number): DemoState => {
  let lastId = 900_000
  const state: DemoState = {
    sessions: new Map(),
    users: new Map(),
    households: new Map(),
    signIns: createSignIns(),
    partner: createDemoPartner(),
    // Shared by whatever needs an id in this state; the first one given out is 900001.
    nextId: () => ++lastId,
  }
  const household = createHousehold({ id: 701, name: 'Winter' }, now)
  state.households.set(household.id, household)

  const alex = createUser({
    id: '501',
    username: 'alex',
    password: 'demo',
    firstName: 'Alex',
    lastName: 'Winter',
    email: 'alex@lumo.example',
    externalId: 'LUMO-501',
  })
  const robin = createUser({
    id: '502',
    username: 'robin',
    password: 'demo',
    firstName: 'Robin',
    lastName: 'Winter',
    email: 'robin@lumo.example',
    externalId: 'LUMO-502',
  })
  for (const user of [alex, robin]) {
    // Both users hold the same household object, so what one buys or records belongs to the other
    // too.
    user.household = household
    // A new map for each user; with a shared one, the code set for alex below would appear for
    // robin as well.
    user.dynamicData = new Map([
      ['customer_type', '1'],
      ['Migrated_flag', 'true'],
      ['pin_for_purchase', 'true'],
    ])
    household.users.push(user)
    state.users.set(user.id, user)
  }
  alex.dynamicData.set('hbo_go_code', 'VSP-4821')

  for (const id of [BASIC_PLAN, CINEMA_ADD_ON]) {
    const plan = SUBSCRIPTIONS.find(plan => plan.id === id)
    if (plan) buySubscription(plan, household, now - 12 * DAY, state)
  }
  rentSomething(catalogue, household, now, state)
  recordSomething(catalogue, household, now, state)
  // Has to follow the purchases and recordings: it picks titles by the household's entitlements
  // and bookmarks its first two recordings.
  watchSomething(catalogue, alex, household, now)
  saveInterests(alex, now, state)
  // Has to follow alex and robin, because it numbers its users by how many exist and takes the
  // first one as the owner of the demo box. Adding the administrators earlier would shift those
  // numbers.
  addCaseAccounts(catalogue, state, now)
  addAdministrators(state)
  return state
}

/** The operator's `saved_interest_items_list`. */
const SAVED_INTERESTS = 3

/** Fills the recommendations rail until the application first recalculates the viewer's interests. */
const saveInterests = (user: User, now: number, state: DemoState) => {
  for (const genre of ['Mystery', 'Adventure']) {
    const wsql = `(and asset_type='${MEDIA_TYPES.Movie}' Genre='${genre}')`
    user.personalLists.push({
      id: state.nextId(),
      name: genre,
      wsql,
      partnerListType: SAVED_INTERESTS,
      createDate: now,
    })
  }
}

const ofType = ({ assets }: Catalogue, type: number) => [...assets.values()].filter(asset => asset.type === type)

const rentSomething = (catalogue: Catalogue, household: Household, now: number, state: DemoState) => {
  // Later picks go by index in this list, so the catalogue's order decides which films are rented.
  const rentable = ofType(catalogue, MEDIA_TYPES.Movie).filter(film => offerOf(film, catalogue)?.rentals?.length)
  const isAdult = (film: WireAsset) => film.metas.Adult?.value === '1'
  const wishes: [WireAsset | undefined, number][] = [
    // Expired long ago. The purchase history hides adult titles.
    [rentable.find(isAdult), 40 * DAY],
    [rentable[3], 20 * DAY],
    // Ends today.
    [rentable[1], 40 * HOUR],
    [rentable[0], HOUR],
  ]
  for (const [film, ago] of wishes) {
    // Takes the first product in `RENTALS` that the film's offer includes; without a match, the
    // film is left out.
    const rental = film && RENTALS.find(({ id }) => offerOf(film, catalogue)?.rentals?.includes(id))
    if (rental) rentAsset(rental, film, household, now - ago, state)
  }
  // The one index that the wishes above skip, so this film is awaiting payment without having been
  // rented by its position there.
  if (rentable[2]) household.pendingPurchases.add(String(rentable[2].id))
}

/** Films and episodes that the household may watch, some half seen and some to the end, and two recordings. */
const watchSomething = (catalogue: Catalogue, user: User, household: Household, now: number) => {
  const entitlements = activeEntitlements(household, now)
  // A film without media files has no duration to place a bookmark in, so it is left out even if
  // the household has access.
  const isWatchable = (asset: WireAsset) => asset.mediaFiles.length && findAccess(asset, entitlements, catalogue)
  const films = ofType(catalogue, MEDIA_TYPES.Movie).filter(isWatchable)
  const episodes = ofType(catalogue, MEDIA_TYPES.Episode).filter(isWatchable)
  const watched: [WireAsset | undefined, number][] = [
    [films[4], 0.42],
    [episodes[1], 0.65],
    [films[11], 0.8],
    [episodes[30], 0.2],
    [films[17], 0.15],
    [films[23], 1],
  ]
  const keep = (kind: AssetKind, id: number, duration: number, share: number) => {
    // Spaces the history by the number of bookmarks so far: the first was watched 9 hours ago, the
    // second 18, the third 27.
    const watchedDate = now - (user.bookmarks.size + 1) * 9 * HOUR
    // For a film of 6000 seconds and a share of 0.42, the position is 2520. Only a share of
    // exactly 1 counts as finished.
    const position = Math.round(duration * share)
    const bookmark = { id, kind, position, duration, finishedWatching: share === 1, watchedDate }
    user.bookmarks.set(bookmarkKey(kind, id), bookmark)
  }
  for (const [asset, share] of watched)
    if (asset) keep('media', asset.id, Number(asset.mediaFiles[0]?.duration ?? 0), share)
  // Maps keep insertion order, so these are the two recordings added first. Index 0 is seen to the
  // end, index 1 to 30 percent.
  for (const [index, { id, programme }] of [...household.recordings.values()].slice(0, 2).entries())
    keep('recording', id, durationOf(programme), index ? 0.3 : 1)

  // Picks the channels at indexes 0, 3, 6 and 9.
  for (const channel of catalogue.channels.slice(0, 12).filter((_, index) => index % 3 === 0))
    user.favorites.set(channel.id, { assetId: channel.id, createDate: now - 30 * DAY, extraData: '' })
}
