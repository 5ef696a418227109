// biome-ignore lint/style/noRestrictedImports: a type only; no code of the local service reaches the bundle.
import type { DemoTextKey } from '../../local-service/operator/dictionaries/dictionaries'

/** The demo's dictionaries hold all texts. A new one goes into `ownTexts`, which is among them. */
export type TextKey = DemoTextKey
