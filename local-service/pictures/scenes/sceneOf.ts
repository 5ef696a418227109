import type { Scene } from '../Drawing'
import * as graphics from './graphics'
import * as landscapes from './landscapes'
import * as occasions from './occasions'
import * as places from './places'
import * as wonders from './wonders'

const scenes = new Map<string, unknown>(
  [graphics, landscapes, occasions, places, wonders].flatMap(group => Object.entries(group)),
)

export const sceneOf = (name: string): Scene => (scenes.get(name) as Scene | undefined) ?? graphics.bands
