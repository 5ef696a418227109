/*
 * Puts a mock in place of the global fetch, starts recording on top of it and checks what the log
 * keeps of a JSON answer, a video and a failure. The mock must be in place before start, which
 * captures the current fetch as its sender.
 */
import { expect, it, vi } from 'vitest'
import { networkLog } from './networkLog'

it('records requests and answers without their secrets', async () => {
  const send = vi.fn<typeof fetch>()
  vi.stubGlobal('fetch', send)
  networkLog.start()
  // The second start must do nothing, since wrapping fetch twice would record each request twice.
  networkLog.start()

  send.mockResolvedValueOnce(Response.json({ token: 'abc', name: 'Ada' }))
  const answer = await fetch('https://tv.example/login?zs=abc', { method: 'post', body: '{"password":"abc"}' })
  // The caller can still read the body because the log reads a clone.
  expect(await answer.json()).toEqual({ token: 'abc', name: 'Ada' })

  send.mockResolvedValueOnce(new Response('abc', { status: 206, headers: { 'content-type': 'video/mp4' } }))
  await fetch(new Request('https://tv.example/film'))

  send.mockRejectedValueOnce(new TypeError('offline'))
  await expect(fetch(new URL('https://tv.example/'))).rejects.toThrow('offline')

  expect(send).toHaveBeenCalledTimes(3)
  // Polling is needed because the body is recorded after fetch has returned. The newest request
  // comes first, so the failure leads.
  await expect
    .poll(() => networkLog.requests)
    .toMatchObject([
      { method: 'GET', url: 'https://tv.example/', error: 'TypeError: offline' },
      { method: 'GET', url: 'https://tv.example/film', status: 206 },
      { method: 'POST', status: 200, responseBody: expect.stringContaining('Ada') },
    ])
  expect(JSON.stringify(networkLog.requests)).not.toContain('abc')

  networkLog.clear()
  expect(networkLog.requests).toEqual([])
  vi.unstubAllGlobals()
})
