// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { expect, it, vi } from 'vitest'
import { localStorage } from '@/platform/localStorage'
import { configStore } from '@/stores/configStore'
import { NetworkLogger } from './NetworkLogger'
import { networkLog } from './networkLog'

it('records nothing until the developer tools are enabled', async () => {
  vi.stubGlobal('fetch', async () => new Response())
  localStorage.init()
  // The flag is already on, so only the setting for the developer tools can hold recording back.
  localStorage.setItem('qel/persistedString/networkDebug', 'true')
  configStore.setDevtoolsEnabled(false)
  // The effect runs here while the tools are off and leaves fetch as it is, so the next request
  // goes unrecorded.
  render(<NetworkLogger />)
  await fetch('https://tv.example/before')
  // Wrapping the change in act flushes the new render and its effect, so recording has begun
  // before the second request.
  act(() => configStore.setDevtoolsEnabled(true))
  await fetch('https://tv.example/after')
  expect(networkLog.requests.map(({ url }) => url)).toEqual(['https://tv.example/after'])
})
