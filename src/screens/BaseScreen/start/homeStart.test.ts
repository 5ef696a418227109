import { appStore } from '@integration'
import { expect, it } from 'vitest'
import { playerStore } from '@/player/PlayerStore'
import { waitUntil, withPlayer } from '@/player/testing/withPlayer'
import { areHomeRailsReady, continueLoading, isHomeComplete, keepRailsLoading, promoScreenInit } from './homeStart'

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

it('opens the page as soon as its channel loads, without waiting for the picture', async () => {
  await promoScreenInit()
  await waitUntil(() => areHomeRailsReady() && appStore.rootStore?.zapper?.isReadyTvChannel)
  continueLoading()
  // A PIN may still have to be asked for.
  expect(isHomeComplete()).toBe(false)
  await waitUntil(isHomeComplete)
  expect([playerStore.state, playerStore.initialVideoLoaded]).toEqual(['LOADING', false])
})
