// biome-ignore lint/style/noRestrictedImports: a type only; no code of the local service reaches the bundle.
import type { DemoTextKey } from '../../local-service/operator/dictionaries/dictionaries'

/** A key exists once the demo has its text in both languages: add it to an area's file in that folder. */
export type TextKey = DemoTextKey
