import { expect, it } from 'vitest'
import { readAddressFlags } from './flagClient'

const choices = { device: 'phone', 'flag.LOGIN_METHOD': 'PIN_LOGIN', 'flag.ANALYTICS': 'false', 'flag.HOURS': '6' }

it('takes texts, switches and numbers from the address', () => {
  expect(readAddressFlags(choices, false)).toEqual({ LOGIN_METHOD: 'PIN_LOGIN', ANALYTICS: false, HOURS: 6 })
})

it('takes nothing from it in a production build', () => {
  expect(readAddressFlags(choices, true)).toEqual({})
})
