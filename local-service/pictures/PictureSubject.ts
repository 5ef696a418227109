import type { Light } from './palettes'

export type Style =
  'thriller' | 'drama' | 'romance' | 'comedy' | 'scifi' | 'family' | 'documentary' | 'epic' | 'sport' | 'music'

interface Place {
  key: string
  scene: string
  light: Light
}

interface Lettering {
  key: string
  title: string
  face: string
  colours: readonly [string, string]
}

export interface TitleSubject extends Place {
  kind: 'title'
  title: string
  style: Style
  /** Names above the title, and the line below it. */
  cast?: readonly string[]
  credit?: string
  brand?: string
}

export interface ChannelSubject extends Lettering {
  kind: 'channel'
  mark: string
}

/** What a picture is drawn from: the same subject always gives the same picture. */
export type PictureSubject =
  | TitleSubject
  | ChannelSubject
  | (Place & { kind: 'still' })
  | (Place & { kind: 'package'; title: string })
  | (Lettering & { kind: 'logo' })
  | { key: string; kind: 'person'; title: string }
