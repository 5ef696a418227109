import { afterAll, expect, it } from 'vitest'
import { startApplication } from '../harness'
import { Monkey } from './Monkey'

const application = await startApplication()
afterAll(application.close)

/** Only ends a wait that would never end; `npm run bench monkey` has the real limits. */
const PATIENCE_MS = 60_000

it.each([
  { device: 'tv', count: 150 },
  { device: 'phone', count: 80 },
] as const)('withstands $count random inputs on a $device', async ({ device, count }) => {
  const violations: string[] = []
  const { totals } = await Monkey.run(application, {
    device,
    count,
    account: 'nightowl',
    seed: 1,
    glitchMs: PATIENCE_MS,
    loadingMs: PATIENCE_MS,
    onViolation: report => violations.push(report),
  })
  expect(violations).toEqual([])
  expect(totals.faults).toBeGreaterThan(0)
})
