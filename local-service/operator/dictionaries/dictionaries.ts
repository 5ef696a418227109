import { ownTexts } from '../../../src/localization/ownTexts'
import { common } from './common'
import { details } from './details'
import { devices } from './devices'
import { errors } from './errors'
import { guide } from './guide'
import { home } from './home'
import { parental } from './parental'
import { player } from './player'
import { providers } from './providers'
import { purchase } from './purchase'
import { recordings } from './recordings'
import { search } from './search'
import { settings } from './settings'
import { signIn } from './signIn'
import type { Texts } from './Texts'

export const AREAS = [
  common,
  details,
  devices,
  errors,
  guide,
  home,
  ownTexts,
  parental,
  player,
  providers,
  purchase,
  recordings,
  search,
  settings,
  signIn,
]

type KeysOf<Area> = Area extends Texts ? keyof Area : never

export type DemoTextKey = KeysOf<(typeof AREAS)[number]>

const entries = AREAS.flatMap((area: Texts) => Object.entries(area))

/** From key to text, as the service serves them, by file name. */
export const dictionaries = new Map([
  ['english', Object.fromEntries(entries.map(([key, [english]]) => [key, english]))],
  ['german', Object.fromEntries(entries.map(([key, [, german]]) => [key, german]))],
])
