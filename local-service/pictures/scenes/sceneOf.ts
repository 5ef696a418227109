/*
 * Collects the scenes of six modules in one map under their export names and looks them up there,
 * with bands standing in for an unknown name.
 */
import type { Scene } from '../Drawing'
import * as graphics from './graphics'
import * as landscapes from './landscapes'
import * as objects from './objects'
import * as occasions from './occasions'
import * as places from './places'
import * as wonders from './wonders'

const scenes = new Map<string, Scene>()
for (const group of [graphics, landscapes, objects, occasions, places, wonders]) {
  // A name that two groups export gets the scene of the later group.
  for (const [name, scene] of Object.entries(group)) scenes.set(name, scene)
}

export const sceneNames = [...scenes.keys()]

export const isScene = (name: string) => scenes.has(name)

export const sceneOf = (name: string): Scene => scenes.get(name) ?? graphics.bands
