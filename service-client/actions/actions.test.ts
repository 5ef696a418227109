/*
 * Checks the modules of this folder against their index, and each class name against the request
 * that the class builds.
 */
import { readdirSync } from 'node:fs'
import { basename, join } from 'node:path'
import { expect, it } from 'vitest'
import type { RevudaRequest } from '../core/RevudaRequest'
import * as catalogue from '.'

/**
 * The lookahead leaves out the index, and `\w+` matches no dot, which leaves out this test.
 */
const files = readdirSync(import.meta.dirname).filter(file => /^(?!index)\w+\.ts$/.test(file))
const services = await Promise.all(
  files.map(async file => ({
    service: basename(file, '.ts'),
    actions: (await import(join(import.meta.dirname, file))) as Record<string, new () => RevudaRequest>,
  })),
)

it('has every action in its index', () => {
  expect(Object.keys(catalogue).sort()).toEqual(services.flatMap(({ actions }) => Object.keys(actions)).sort())
})

it('names each action after what it sends, in the file of its service', () => {
  for (const { service, actions } of services)
    for (const [name, Action] of Object.entries(actions)) {
      const request = new Action().toRequestObject()
      expect(request.service).toBe(service)
      // Case is ignored because service names are in lower case: `CDVRAdapterProfileAddAction`
      // matches "cdvradapterprofile" and "add".
      expect(name.toLowerCase()).toBe(`${service}${request.action}action`.toLowerCase())
    }
})
