import { MEDIA_TYPES } from '../catalogue/mediaTypes'
import { offerOf } from '../commerce/access'
import { BASIC_PLAN, CINEMA_ADD_ON, RENTALS, SUBSCRIPTIONS } from '../commerce/products'
import { buySubscription, rentAsset } from '../commerce/purchase'
import type { Catalogue, WireAsset } from '../wire'
import { bookmarkKey, type DemoState, type Household, type User } from './DemoState'
import { createUser } from './sessions'

const HOUR = 3600
const DAY = 24 * HOUR

/** The demo household as it is at every start: it has watched, recorded and bought a few things already. */
export const createDemoState = (catalogue: Catalogue, now: number): DemoState => {
  let lastId = 900_000
  const state: DemoState = { sessions: new Map(), users: new Map(), households: new Map(), nextId: () => ++lastId }
  const household = createHousehold(now)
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
    user.household = household
    user.dynamicData = new Map([
      ['customer_type', '1'],
      ['Migrated_flag', 'true'],
    ])
    household.users.push(user)
    state.users.set(user.id, user)
  }

  for (const id of [BASIC_PLAN, CINEMA_ADD_ON]) {
    const plan = SUBSCRIPTIONS.find(plan => plan.id === id)
    if (plan) buySubscription(plan, household, now - 12 * DAY, state)
  }
  rentSomething(catalogue, household, now, state)
  watchSomething(catalogue, alex, now)
  recordSomething(catalogue, household, now, state)
  return state
}

const createHousehold = (now: number): Household => ({
  id: 701,
  name: 'Winter',
  externalId: 'LUMO-701',
  users: [],
  devicesLimit: 5,
  concurrentLimit: 2,
  isFrequencyEnabled: false,
  frequencyNextDeviceAction: 0,
  devices: new Map(
    [
      { udid: 'demo-living-room', name: 'Living room', brandId: 337, lastActivityTime: now - HOUR, isStreaming: true },
      { udid: 'demo-tablet', name: "Robin's tablet", brandId: 3, lastActivityTime: now - DAY, isStreaming: false },
      { udid: 'demo-phone', name: 'demo-phone', brandId: 32, lastActivityTime: now - 9 * DAY, isStreaming: false },
    ].map(device => [
      device.udid,
      { ...device, deviceFamilyId: 1, externalId: `LUMO-${device.udid}`, activatedOn: now - 200 * DAY },
    ]),
  ),
  pins: { parental: '1234', purchase: '4321' },
  recordingQuota: 100 * HOUR,
  recordings: new Map(),
  seriesRecordings: new Map(),
  entitlements: [],
  transactions: [],
  paymentMethods: [{ id: 1, details: '4242', isDefault: true }],
})

const ofType = ({ assets }: Catalogue, type: number) => [...assets.values()].filter(asset => asset.type === type)

const rentSomething = (catalogue: Catalogue, household: Household, now: number, state: DemoState) => {
  const rentable = ofType(catalogue, MEDIA_TYPES.Movie).filter(film => offerOf(film, catalogue)?.rentals?.length)
  const isAdult = (film: WireAsset) => film.metas.Adult?.value === '1'
  const wishes: [WireAsset | undefined, number][] = [
    // Ran out long ago; what is for adults, the history keeps to itself.
    [rentable.find(isAdult), 40 * DAY],
    [rentable[3], 20 * DAY],
    [rentable[1], 5 * HOUR],
    [rentable[0], HOUR],
  ]
  for (const [film, ago] of wishes) {
    const rental = film && RENTALS.find(({ id }) => offerOf(film, catalogue)?.rentals?.includes(id))
    if (rental) rentAsset(rental, film, household, now - ago, state)
  }
}

const watchSomething = (catalogue: Catalogue, user: User, now: number) => {
  const films = ofType(catalogue, MEDIA_TYPES.Movie)
  const episodes = ofType(catalogue, MEDIA_TYPES.Episode)
  const watched: [WireAsset | undefined, number][] = [
    [films[4], 0.42],
    [episodes[1], 0.65],
    [films[11], 0.8],
    [episodes[30], 0.2],
    [films[17], 0.15],
    [films[23], 1],
  ]
  for (const [index, [asset, share]] of watched.entries()) {
    if (!asset) continue
    const duration = Number(asset.mediaFiles[0]?.duration ?? 5400)
    user.bookmarks.set(bookmarkKey('media', asset.id), {
      id: asset.id,
      kind: 'media',
      position: Math.round(duration * share),
      duration,
      finishedWatching: share === 1,
      watchedDate: now - (index + 1) * 9 * HOUR,
    })
  }
  for (const channel of catalogue.channels.slice(0, 12).filter((_, index) => index % 3 === 0))
    user.favorites.set(channel.id, { assetId: channel.id, createDate: now - 30 * DAY, extraData: '' })
}

const recordSomething = (catalogue: Catalogue, household: Household, now: number, state: DemoState) => {
  // Days before now, and the channel by its place: some old, some fresh, some still to come.
  const wishes = [
    [6.8, 0],
    [5.1, 1],
    [4.1, 2],
    [3.1, 0],
    [2.1, 4],
    [1.2, 1],
    [-0.8, 2],
    [-1.9, 0],
  ] as const
  for (const [daysAgo, channelIndex] of wishes) {
    const channel = catalogue.channels[channelIndex]
    const moment = now - daysAgo * DAY
    const programme = channel && catalogue.programmes(channel.id).find(({ startDate = 0 }) => startDate >= moment)
    if (!programme?.enableCdvr) continue
    const id = state.nextId()
    const createDate = Math.min(now, programme.startDate ?? now) - 2 * DAY
    household.recordings.set(id, { id, programme, type: 'SINGLE', createDate, updateDate: createDate })
  }
}
