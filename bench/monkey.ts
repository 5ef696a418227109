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

const application = await startApplication()
try {
  for (const [device, count] of [
    ['tv', Number(values.keys)],
    ['phone', Number(values.gestures)],
  ] as const) {
    if (count === 0) continue
    application.service.reset()
    const { totals, visits } = await Monkey.run(application, {
      device,
      count,
      account: values.account,
      seed: Number(values.seed),
      glitchMs: 2000,
      // A call is given up after ten seconds, and a screen may need a few in a row.
      loadingMs: 30_000,
      onViolation: console.log,
      onProgress: (inputs, totals) => inputs % 500 === 0 && console.log(`${device}: ${inputs}`, JSON.stringify(totals)),
    })
    console.log(`${device}: ${count} inputs,`, totals, Object.fromEntries([...visits].sort((a, b) => b[1] - a[1])))
    report({ name: `monkey, ${count} inputs on a ${device}`, value: totals.violations, unit: 'violations', atMost: 0 })
    if (totals.violations > 0) process.exitCode = 1
  }
} finally {
  await application.close()
}
