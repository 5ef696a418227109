import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, it } from '@jest/globals'
import { LDClientAdopted } from '../../src/shell/flags/launchDarkly'

it('loads the flags of each user from the feature-flag service, and configures itself once', async () => {
  const requests: { key: unknown; user: unknown }[] = []
  const server = createServer(({ url = '', headers }, response) => {
    const context = /^\/msdk\/evalx\/contexts\/([^?]+)/.exec(url)?.[1]
    if (!context) return void response.end()
    const user = JSON.parse(Buffer.from(context, 'base64url').toString())
    requests.push({ key: headers.authorization, user })
    response.end(JSON.stringify({ LOGIN_METHOD: { value: `for ${user.key}`, version: 1, variation: 0 } }))
  }).listen(0, '127.0.0.1')
  await once(server, 'listening')
  const client = new LDClientAdopted(`http://127.0.0.1:${(server.address() as AddressInfo).port}`)

  try {
    await client.initialize({ mobile: 'mob-operator' }, { key: 'box', anonymous: true, custom: { partnerId: '3001' } })
    expect(await client.identify({ key: 'alex' })).toEqual({ LOGIN_METHOD: 'for alex' })
    expect(await client.initialize({ mobile: 'mob-other' }, { key: 'box' })).toEqual({ LOGIN_METHOD: 'for alex' })
    expect(requests).toMatchObject([
      { key: 'mob-operator', user: { kind: 'user', key: 'box', anonymous: true, partnerId: '3001' } },
      { key: 'mob-operator', user: { key: 'alex' } },
    ])
  } finally {
    await client.close()
    server.closeAllConnections()
    server.close()
  }
})
