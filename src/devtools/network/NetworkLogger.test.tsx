// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { expect, it, vi } from 'vitest'
import { localStorage } from '../../platform/localStorage'
import { store } from '../../stores/store'
import { NetworkLogger } from './NetworkLogger'
import { networkLog } from './networkLog'

it('records nothing until the developer tools are enabled', async () => {
  vi.stubGlobal('fetch', async () => new Response())
  localStorage.init()
  localStorage.setItem('qel/persistedString/networkDebug', 'true')
  store.config.setDevtoolsEnabled(false)
  render(<NetworkLogger />)
  await fetch('https://tv.example/before')
  act(() => store.config.setDevtoolsEnabled(true))
  await fetch('https://tv.example/after')
  expect(networkLog.requests.map(({ url }) => url)).toEqual(['https://tv.example/after'])
})
