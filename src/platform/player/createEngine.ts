import { deviceEngine } from './device/DeviceEngine'
import type { PlayerEngine } from './PlayerEngine'

export const createEngine = (): PlayerEngine => deviceEngine
