import { ShakaEngine } from './browser/ShakaEngine'
import type { PlayerEngine } from './PlayerEngine'

export const createEngine = (): PlayerEngine => new ShakaEngine()
