/*
 * Starts the local service from command-line options, prints its address and closes it on SIGINT
 * or SIGTERM.
 */
import { parseArgs } from 'node:util'
import { startLocalService } from './startLocalService'

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4100' },
    host: { type: 'string', default: '127.0.0.1' },
    channels: { type: 'string' },
  },
})

try {
  // Stays `undefined` without the option, since `Number(undefined)` would be `NaN`.
  const channelCount = values.channels === undefined ? undefined : Number(values.channels)
  const service = await startLocalService({ port: Number(values.port), host: values.host, channelCount })
  console.log(`The local operator service answers at ${service.url}`)
  // `once` drops the handler after its first signal, so a second one of the same kind ends the
  // process by default.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => service.close())
} catch (error) {
  console.error(error instanceof Error ? error.message : error)
  process.exitCode = 1
}
