import type { KeySource } from './createKeyService'

export const startKeySource: KeySource = () => () => {}
