/*
 * Reads, checks and changes the household's PINs, stored as text per kind, with parental as the
 * default kind.
 */
import type { ServiceActions } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { wireObject } from '../server/wireObject'
import type { PinKind } from '../state/DemoState'

export const pin: ServiceActions = {
  get: ({ type = 'parental' }: { type?: PinKind }, { household }) => toPin(household.pins[type], type),

  validate: ({ pin, type = 'parental' }: { pin?: string; type?: PinKind }, { household }) => {
    const isRight = household.pins[type] === String(pin)
    // A terse household gets false for a wrong PIN, others get error 5002.
    if (!isRight && !household.isTerseAboutPins) throw new ServiceError('5002', 'The PIN is wrong')
    return isRight
  },

  update: ({ pin, type = 'parental' }: { pin?: { pin?: string }; type?: PinKind }, { household }) => {
    const digits = String(pin?.pin ?? '')
    // Text keeps leading zeros, so "0042" passes and stays four digits, while 42 becomes "42" and
    // is refused.
    if (!/^\d{4,}$/.test(digits)) throw new ServiceError('5003', 'A PIN has four digits or more')
    household.pins[type] = digits
    return toPin(digits, type)
  },
}

const toPin = (digits: string, type: PinKind) => wireObject('RevudaPin', { pin: digits, type })
