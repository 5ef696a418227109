import type { Episode } from './Episode'
import type { Linear } from './Linear'
import type { LinkAsAsset } from './LinkAsAsset'
import type { Logo } from './Logo'
import type { Movie } from './Movie'
import type { Person } from './Person'
import type { Program } from './Program'
import type { Series } from './Series'

/** What the player can play. `instanceof PlayableAsset` narrows an entity to it. */
export type Playable = Linear | Program | Movie | Episode

/** What `creatorEntityStore` builds. Tell the kinds apart with `instanceof`. */
export type Entity = Playable | Series | Person | Logo | LinkAsAsset
