import type { ImageTypeName } from '../catalogue/mediaTypes'
import type { IconName } from './icons'

/** Television, or phone and tablet: sizes and some rails differ. */
export type Screen = 'television' | 'handheld'

/** Keyed by the service's own names. A list becomes a tag, anything else a meta. */
export type CategorySettings = Record<string, string | number | boolean | readonly (string | number)[] | undefined>

/** One page, menu, rail or setting as the operator lays it out. */
export interface Category {
  name: string
  /** Structure type and presentation type, as in "page/container". */
  type: `${'root' | 'aside' | 'page' | 'subpage' | 'menu' | 'widget'}/${string}`
  /** The reference id that links and remote-control keys use. Defaults to the category's id. */
  reference?: string
  settings?: CategorySettings
  /** Ids of the collections that fill it. */
  collections?: readonly number[]
  icon?: IconName
  /** A drawn picture instead of an icon: its subject, its image type and what else its address says, such as a size. */
  picture?: readonly [subject: string, type: ImageTypeName, ...options: string[]]
  children?: readonly Category[]
}
