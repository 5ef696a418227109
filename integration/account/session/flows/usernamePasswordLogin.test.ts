import { expect, it } from 'vitest'
import { lastBodyOf, scriptFetch } from '../../../testing/scriptedFetch'
import { usernamePasswordLogin } from './usernamePasswordLogin'

const fetch = scriptFetch()

it.each([
  ['the flags', 'lumo-television', 'lumo-television'],
  ['the build when the flags name none', undefined, expect.stringMatching(/^http:/)],
])("takes the name of the operator's service from %s", async (_, BreloAuthServiceParam, service) => {
  fetch.mockResolvedValueOnce(Response.json({ jwt: 'j', refresh_token: 'r' }))
  await usernamePasswordLogin({ username: 'ann', password: 'p', udid: 'u', BreloAuthServiceParam })
  expect(lastBodyOf(fetch)).toEqual({ username: 'ann', password: 'p', udid: 'u', service })
})
