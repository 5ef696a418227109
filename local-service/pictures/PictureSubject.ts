import type { Light } from './palettes'

export type Style =
  'thriller' | 'drama' | 'romance' | 'comedy' | 'scifi' | 'family' | 'documentary' | 'epic' | 'sport' | 'music'

/** What a picture is drawn from: the same subject always gives the same picture. */
export type PictureSubject = { key: string } & (
  | {
      kind: 'title'
      title: string
      style: Style
      scene: string
      light: Light
      /** Names above the title, and the line below it. */
      cast?: readonly string[]
      credit?: string
      brand?: string
    }
  | { kind: 'still'; scene: string; light: Light }
  | { kind: 'channel'; title: string; face: string; mark: string; colours: readonly [string, string] }
  | { kind: 'person'; title: string }
  | { kind: 'package'; title: string; line: string; light: Light }
  | { kind: 'logo'; title: string; colours: readonly [string, string] }
)
