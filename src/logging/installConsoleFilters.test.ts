/*
 * Puts a mock in place of one console method, installs the filters over it and checks which calls
 * still reach the mock.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { installConsoleFilters } from './installConsoleFilters'

afterEach(() => void vi.unstubAllGlobals())

it.each([
  ['warn', 'Setting a timer for a long period of time'],
  ['error', 'VirtualizedLists should never be nested'],
] as const)('drops a %s only when it starts with the known text', (level, text) => {
  const print = vi.fn()
  // Has to come before the installation, which captures the method it finds at that moment.
  vi.stubGlobal('console', { ...console, [level]: print })
  installConsoleFilters()
  console[level](`${text}, and so on`)
  console[level](`Note: ${text}`, 1)
  console[level](Object.create(null))
  expect(print.mock.calls).toEqual([[`Note: ${text}`, 1], [{}]])
})
