/*
 * Turns a table of cases into demo accounts, each with a household of its own, and then prepares
 * the ones that need more than table values. A case gives only its differences: `addUser` lays
 * them over the defaults of `createUser` and `createHousehold`, buys the plans and registers both
 * in the state. `addCaseAccounts` then fills one recorder and links operator sign-ins and the demo
 * box to existing users. It expects the demo household's users to be in the state already.
 */
import { ADULT_ADD_ON, BASIC_PLAN, COMPLETE_PLAN, SUBSCRIPTIONS } from '../commerce/products'
import { buySubscription } from '../commerce/purchase'
import type { Catalogue } from '../wire'
import { createHousehold } from './createHousehold'
import type { AccountQuirks, DemoState, Household, PaymentMethod, User } from './DemoState'
import { DEMO_BOX_MAC } from './demoBox'
import { availableQuota } from './recordings'
import { recordSomething } from './recordSomething'
import { createUser } from './sessions'

const DAY = 86_400
const PASSWORD = 'demo'

/** Free seconds on the nearly full recorder. */
const SPACE_LEFT = 20 * 60

interface Case {
  /**
   * Also the key by which `addCaseAccounts` looks up 'hoarder' and 'billed'; renaming either one
   * here alone makes the start throw.
   */
  username: string
  quirks?: AccountQuirks
  household?: Partial<Household>
  card?: Pick<PaymentMethod, 'details' | 'answer'>
  /**
   * Merged over the defaults key by key, so 'unmoved' changes `Migrated_flag` and keeps the other
   * two entries.
   */
  dynamicData?: Record<string, string>
  /** What the household has bought; by default the basic plan. */
  subscriptions?: string[]
}

/** One account for each thing that can go wrong, named after it. README.md lists them. */
const CASES: Case[] = [
  { username: 'suspended', quirks: { isSuspended: true } },
  { username: 'full', household: { devicesLimit: 3 } },
  {
    username: 'full-locked',
    household: { devicesLimit: 3, isFrequencyEnabled: true, removalPause: 30 * DAY },
  },
  { username: 'unsupported', household: { refusesDevices: true } },
  { username: 'unmoved', dynamicData: { Migrated_flag: 'false' } },
  { username: 'brief', quirks: { sessionLifetime: 60 } },
  { username: 'ended', quirks: { sessionLifetime: 60, isRenewalRefused: true } },
  { username: 'declined', card: { details: '0002', answer: 'declined' } },
  { username: 'redirect', card: { details: '3220', answer: 'redirect' } },
  { username: 'pending', card: { details: '0077', answer: 'pending' } },
  { username: 'billed', quirks: { needsOperatorToken: true } },
  { username: 'busy', household: { concurrentLimit: 1 } },
  { username: 'hoarder' },
  { username: 'nightowl', subscriptions: [BASIC_PLAN, ADULT_ADD_ON] },
  { username: 'newcomer', subscriptions: [] },
  { username: 'complete', subscriptions: [COMPLETE_PLAN], dynamicData: { hbo_go_code: 'VSP-7310' } },
  { username: 'terse', household: { isTerseAboutPins: true } },
]

const addUser = (state: DemoState, details: Case, now: number) => {
  const { username, quirks = {}, household = {}, card, dynamicData, subscriptions = [BASIC_PLAN] } = details
  // Unique because each call adds one user before the next call reads the size. With two users
  // present, the first case gets 512 and household 712.
  const id = 510 + state.users.size
  const user = createUser({
    id: String(id),
    username,
    password: PASSWORD,
    firstName: username,
    lastName: 'Lumo',
    email: `${username}@lumo.example`,
    externalId: `LUMO-${id}`,
    quirks,
    dynamicData: new Map(
      Object.entries({ customer_type: '1', Migrated_flag: 'true', pin_for_purchase: 'true', ...dynamicData }),
    ),
  })
  const home = createHousehold({ id: 200 + id, name: username, ...household }, now)
  // Depends on the start time, so the table can't hold it: 'full-locked' may remove its next
  // device 30 days from now.
  if (home.isFrequencyEnabled) home.frequencyNextDeviceAction = now + home.removalPause
  if (card) home.paymentMethods = [{ id: 1, isDefault: true, ...card }]
  // An empty list buys nothing, as for 'newcomer'; only a missing one falls back to the basic
  // plan.
  for (const plan of SUBSCRIPTIONS.filter(({ id }) => subscriptions.includes(id)))
    buySubscription(plan, home, now - 12 * DAY, state)
  home.users.push(user)
  user.household = home
  state.users.set(user.id, user)
  state.households.set(home.id, home)
  return user
}

export const addCaseAccounts = (catalogue: Catalogue, state: DemoState, now: number) => {
  const users = new Map(CASES.map(details => [details.username, addUser(state, details, now)]))
  const { household: hoard } = users.get('hoarder') as User
  if (hoard) {
    recordSomething(catalogue, hoard, now, state)
    // Shrinks the quota until exactly `SPACE_LEFT` is free, whatever was recorded. With a quota of
    // 360000 and 250000 free, it drops by 248800 to 111200, which leaves 1200.
    hoard.recordingQuota -= availableQuota(hoard, now) - SPACE_LEFT
  }
  const billed = users.get('billed') as User
  // Maps keep insertion order, so this is whoever was added to the state first: alex, when
  // `createDemoState` calls.
  const home = [...state.users.values()][0] as User
  const homeService = { id: 'LUMO-HOME', name: 'Home', user: home }
  const addOperatorAccount = (username: string, services: (typeof homeService)[], hasShortLivedTokens = false) =>
    state.signIns.operatorAccounts.push({
      username,
      password: PASSWORD,
      email: `${username}@lumo.example`,
      services,
      hasShortLivedTokens,
      signInCount: 0,
    })
  addOperatorAccount('operator', [homeService, { id: 'LUMO-CABIN', name: 'Cabin', user: billed }])
  addOperatorAccount('operator-one', [homeService])
  addOperatorAccount('operator-none', [])
  addOperatorAccount('operator-hasty', [{ id: 'LUMO-CABIN', name: 'Cabin', user: billed }], true)
  state.signIns.boxes.set(DEMO_BOX_MAC, home)
}
