// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { beforeEach, expect, it } from 'vitest'
import { localStorage } from './localStorage'
import { usePersistedString } from './usePersistedString'

const mount = () => renderHook(() => usePersistedString('card', 'none')).result

beforeEach(() => {
  localStorage.init()
  localStorage.clear()
})

it('updates its own view at once, and other views when they mount', () => {
  const [writer, earlier] = [mount(), mount()]
  act(() => writer.current[1]('1234'))
  expect([writer, earlier, mount()].map(({ current }) => current[0])).toEqual(['1234', 'none', '1234'])
})

it('removes the stored text when it is set to an empty one', () => {
  const writer = mount()
  act(() => writer.current[1]('1234'))
  act(() => writer.current[1](''))
  expect(localStorage.getAllKeys()).toEqual([])
  expect(mount().current[0]).toBe('none')
})
