// @vitest-environment happy-dom

import { render } from '@testing-library/react'
// biome-ignore lint/plugin: shows why it is forbidden.
import { createElement, memo, useEffect, useEffectEvent } from 'react'
import { expect, it } from 'vitest'
import { useStableCallback } from './useStableCallback'

interface Props {
  value: number
  seen: number[]
  useHook: (callback: () => void) => () => void
}

const View = memo(({ value, seen, useHook }: Props) => {
  const note = useHook(() => void seen.push(value))
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each value.
  useEffect(() => note(), [value])
  return null
})

it.each([
  ['useStableCallback sees the latest values', useStableCallback, [1, 2, 3]],
  // When this fails, React has mended its hook: remove scripts/noEffectEvent.grit.
  // biome-ignore lint/plugin: shows why it is forbidden.
  ['useEffectEvent still sees the first ones', useEffectEvent, [1, 1, 1]],
])('inside memo, %s', (_, useHook, expected) => {
  const seen: number[] = []
  const { rerender } = render(createElement(View, { value: 1, seen, useHook }))
  for (const value of [2, 3]) rerender(createElement(View, { value, seen, useHook }))
  expect(seen).toEqual(expected)
})
