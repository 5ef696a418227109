import { parseArgs } from 'node:util'
import { startApplication } from '../browser-tests/harness'
import { Monkey } from '../browser-tests/monkey/Monkey'
import { report } from './support/report'

/** Random keys and gestures on an unreliable service: `npm run bench -- monkey --seed=7 --keys=500 --gestures=0`. */
const { values } = parseArgs({
  options: {
    seed: { type: 'string', default: '1' },
    keys: { type: 'string', default: '10000' },
    gestures: { type: 'string', default: '3000' },
    // It has an adult channel, and a card to pay with.
    account: { type: 'string', default: 'nightowl' },
  },
})

/** One monkey would need an hour, most of it waiting. These share the inputs, each with its own seed and service. */
const MONKEYS = 4

const runMonkey = async (device: 'tv' | 'phone', count: number, seed: number) => {
  const application = await startApplication()
  try {
    const { totals, visits } = await Monkey.run(application, {
      device,
      count,
      seed,
      account: values.account,
      glitchMs: 2000,
      // A call is given up after ten seconds, and a screen may need a few in a row.
      loadingMs: 30_000,
      onViolation: console.log,
      onProgress: inputs => inputs % 500 === 0 && console.log(`${device}, seed ${seed}: ${inputs}`),
    })
    console.log(`${device}, seed ${seed}:`, totals, Object.fromEntries([...visits].sort((a, b) => b[1] - a[1])))
    return totals.violations
  } finally {
    await application.close()
  }
}

for (const [device, count] of [
  ['tv', Number(values.keys)],
  ['phone', Number(values.gestures)],
] as const) {
  if (count === 0) continue
  const seeds = Array.from({ length: MONKEYS }, (_, index) => Number(values.seed) + index)
  const results = await Promise.all(seeds.map(seed => runMonkey(device, Math.ceil(count / MONKEYS), seed)))
  const violations = results.reduce((sum, found) => sum + found)
  report({ name: `monkey, ${count} inputs on a ${device}`, value: violations, unit: 'violations', atMost: 0 })
  if (violations > 0) process.exitCode = 1
}
