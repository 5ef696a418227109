import { expect, it } from 'vitest'
import { appStore } from '../../../../integration'
import { waitUntil, withPlayer } from '../../../player/testing/withPlayer'
import { areHomeRailsReady, keepRailsLoading, promoScreenInit } from './homeStart'

withPlayer()

it('loads again what a moment in the background has reset', async () => {
  const stop = keepRailsLoading()
  await promoScreenInit()
  await waitUntil(areHomeRailsReady)
  await appStore.resetBookmarkDependentWidgets()
  expect(areHomeRailsReady()).toBe(false)
  await waitUntil(areHomeRailsReady)
  stop()
})
