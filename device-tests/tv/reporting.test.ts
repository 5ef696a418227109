import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { text } from 'node:stream/consumers'
import { expect, it, jest } from '@jest/globals'
import { waitFor } from '@testing-library/react-native'
import { NativeModules } from 'react-native'

it('reports an uncaught error to the address of its DSN, without secrets', async () => {
  const received: string[] = []
  const server = createServer(async (request, response) => {
    received.push(`${request.url} ${await text(request)}`)
    response.end('{}')
  }).listen(0, '127.0.0.1')
  await once(server, 'listening')
  // Without its native half the library sends by itself.
  NativeModules.RNSentry = undefined
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  // The library leaves timers running when it is closed.
  const intervals = jest.spyOn(globalThis, 'setInterval')

  process.env.EXPO_PUBLIC_IS_SENTRY_ENABLED = 'true'
  process.env.EXPO_PUBLIC_SENTRY_DSN = `http://${'0'.repeat(32)}@127.0.0.1:${(server.address() as AddressInfo).port}/42`
  require('../../src/platform/uncaughtErrors').setUncaughtErrorHandler(
    require('../../src/errors/offerRestart').offerRestart,
  )
  require('../../src/logging/sentry').sentry.init('Norrow')
  const sentry = require('@sentry/react-native')
  sentry.addBreadcrumb({ message: 'POST /login?zs=session-token' })
  ErrorUtils.getGlobalHandler()(new Error('Refused password=hunter2'), true)

  try {
    await waitFor(() => expect(received.join()).toContain('Refused password=***'))
    const report = received.find(line => line.includes('Refused'))
    expect(report).toMatch(/^\/api\/42\/envelope\/.*"environment":"Norrow"/s)
    expect(report).toContain('/login?zs=***')
    expect(received.join()).not.toMatch(/hunter2|session-token/)
    expect(received.filter(line => line.includes('Refused'))).toHaveLength(1)
  } finally {
    await sentry.close()
    for (const { value } of intervals.mock.results) clearInterval(Number(value))
    server.closeAllConnections()
    server.close()
  }
})
