/**
 * Defines what is for sale: monthly plans with their add-ons, and rentals of single assets. The
 * payment code finds an entry by its string id and copies its name and amount into the payment,
 * while a rental's `viewLifeCycle` sets how long the entitlement lasts. Ids must stay unique
 * within each list, because a lookup takes the first match.
 */
export interface Subscription {
  id: string
  name: string
  description: string
  dependencyType: 'BASE' | 'ADDON' | 'NOTAPPLICABLE'
  /** A month's price in euros. */
  amount: number
  /** For a base plan: the add-ons that can be bought on top of it. */
  addOnIds?: string[]
}

export interface Rental {
  id: string
  name: string
  /** In euros. */
  amount: number
  /** Minutes to watch it once it is paid. */
  viewLifeCycle: number
}

/**
 * Named so that the base plans' `addOnIds` and the add-ons' own entries share one value.
 */
export const BASIC_PLAN = '1001'
export const COMPLETE_PLAN = '1002'
export const CINEMA_ADD_ON = '1011'
export const SPORT_ADD_ON = '1012'
export const ADULT_ADD_ON = '1013'

export const SUBSCRIPTIONS: Subscription[] = [
  {
    id: BASIC_PLAN,
    name: 'Lumo Basic',
    description: 'The channels everybody talks about, and a shelf of series.',
    dependencyType: 'BASE',
    amount: 9.99,
    addOnIds: [CINEMA_ADD_ON, SPORT_ADD_ON],
  },
  {
    id: COMPLETE_PLAN,
    name: 'Lumo Complete',
    description: 'Every channel, every series, in the best picture.',
    dependencyType: 'BASE',
    amount: 19.99,
    addOnIds: [CINEMA_ADD_ON, SPORT_ADD_ON, ADULT_ADD_ON],
  },
  {
    id: CINEMA_ADD_ON,
    name: 'Cinema',
    description: 'A new film every evening and the classics in between.',
    dependencyType: 'ADDON',
    amount: 6.99,
  },
  {
    id: SPORT_ADD_ON,
    name: 'Sport',
    description: 'Matches live, and again when you have time.',
    dependencyType: 'ADDON',
    amount: 8.99,
  },
  {
    id: ADULT_ADD_ON,
    name: 'After Midnight',
    description: 'For adults only.',
    dependencyType: 'ADDON',
    amount: 4.99,
  },
]

export const RENTAL_48_HOURS = '2001'
export const RENTAL_7_DAYS = '2002'

/**
 * The lifetimes are in minutes: 48 hours are 48 * 60 = 2880, and 7 days are 7 * 24 * 60 = 10,080.
 */
export const RENTALS: Rental[] = [
  { id: RENTAL_48_HOURS, name: '48 hours', amount: 3.99, viewLifeCycle: 48 * 60 },
  { id: RENTAL_7_DAYS, name: '7 days', amount: 5.99, viewLifeCycle: 7 * 24 * 60 },
]
