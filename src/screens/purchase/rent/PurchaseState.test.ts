import { expect, it } from 'vitest'
import { getPurchaseResponseData } from './PurchaseState'

const redirectUrl = 'https://pay.example/1'

it.each([
  [undefined, { status: 'pin' }],
  [{ state: 'ENTER_PIN' }, { status: 'pin' }],
  [{ state: 'OK' }, { status: 'success' }],
  [
    { state: 'OK', redirectUrl },
    { status: 'redirect', redirectUrl },
  ],
  [
    { state: 'Redirect', code: '7' },
    { status: 'redirect', code: '7' },
  ],
  [{ state: 'Pending', code: '7' }, { status: 'pending' }],
  [
    { state: 'ERROR', code: '6014' },
    { status: 'error', code: '6014' },
  ],
] as const)('maps the answer %j to %j', (response, expected) => {
  expect(getPurchaseResponseData(response)).toEqual(expected)
})
