import { NETWORK_ERROR } from '@integration'
import { expect, it } from 'vitest'
import { config } from '@/config/config'
import { runState } from '@/stores/runState'
import { getStartFailure, noteStartFailure } from './startFailure'

it('names the setting to look at, but not in production', () => {
  runState.environmentId = 'Brelo_Tarnelia_Prod'
  config.IS_PRODUCTION = false
  noteStartFailure({ code: NETWORK_ERROR })
  expect(getStartFailure()).toContain('EXPO_PUBLIC_ENDPOINT')

  const cause = new Error('Partner 3999 is invalid')
  noteStartFailure({ code: '500008', message: 'Loading failed.', error: new Error('Loading failed.', { cause }) })
  expect(getStartFailure()).toMatch(
    /\.androidtv of partner .*Partner 3999 is invalid \(500008\).*EXPO_PUBLIC_APPLICATION_NAME.*EXPO_PUBLIC_PARTNER_ID/,
  )

  const noSignIn = new Error('The category tree 2000 has no aside folder')
  noteStartFailure({ message: 'resource is undefined', error: new Error('resource is undefined', { cause: noSignIn }) })
  expect(getStartFailure()).toBe(noSignIn.message)

  noteStartFailure(undefined)
  expect(getStartFailure()).toBeUndefined()
  config.IS_PRODUCTION = true
  noteStartFailure({ code: NETWORK_ERROR })
  expect(getStartFailure()).toBeUndefined()
})
