import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, it } from 'vitest'
import { type Result, Sweep } from './Sweep'

/** Each of these was a dead end once. `npm run bench faults` tries every call of every journey. */
it.each([
  { device: 'tv', journey: 'sign-in with', call: 'categorytree/get' },
  { device: 'phone', journey: 'sign-in with', call: 'householddevice/add' },
  { device: 'tv', journey: 'rent', call: 'productprice/list' },
])('on a $device the journey "$journey" survives $call', async ({ device, journey, call }) => {
  const results: Result[] = []
  const problems: string[] = []
  const sweep = new Sweep({
    device,
    journey,
    call,
    kind: 'refused',
    // The application sends a request that only reads twice.
    fault: { code: '4711', times: 2 },
    pages: 1,
    folder: join(tmpdir(), 'faults'),
    onResult: result => results.push(result),
    onProblem: text => problems.push(text),
  })
  await sweep.run()
  expect(problems).toEqual([])
  expect(results.length).toBeGreaterThan(0)
  expect(results.filter(({ outcome }) => outcome === 'dead' || outcome === 'silent')).toEqual([])
})
