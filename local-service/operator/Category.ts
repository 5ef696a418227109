import type { ImageTypeName } from '../catalogue/mediaTypes'
import type { IconName } from './icons'

/** A television, or what one holds in the hand: sizes and some rails differ. */
export type Screen = 'television' | 'handheld'

/** In the service's own names. A list becomes a tag, anything else a meta. */
export type CategorySettings = Record<string, string | number | boolean | readonly (string | number)[] | undefined>

/** One page, menu, rail or setting as the operator lays it out. */
export interface Category {
  name: string
  /** Kind and presentation, as in "page/container". */
  type: `${'root' | 'aside' | 'page' | 'subpage' | 'menu' | 'widget'}/${string}`
  /** Links and remote-control keys find it by this; without one its number serves. */
  reference?: string
  settings?: CategorySettings
  /** The collections that fill it, by number. */
  collections?: readonly number[]
  icon?: IconName
  /** A drawn picture instead of an icon: what it shows and its image type. */
  picture?: readonly [subject: string, type: ImageTypeName]
  children?: readonly Category[]
}
