import { randomInt } from 'node:crypto'
import type { DemoState } from '../state/DemoState'
import type { DeviceCode } from '../state/SignIns'

/** No vowels, so that no words come up, and nothing that looks like a digit. */
const LETTERS = 'BCDFGHJKLMNPQRSTVWXZ'
const LENGTH = 8

export const createUserCode = () => Array.from({ length: LENGTH }, () => LETTERS[randomInt(LETTERS.length)]).join('')

/** Two groups with a hyphen, which is easier to copy from the screen. */
export const formatUserCode = (code: string) => code.replace(/^(.{4})(?=.)/, '$1-')

/** Accepts the code in any case, with or without separators. */
export const findDeviceCode = ({ signIns }: DemoState, typed: unknown, now: number): DeviceCode | undefined => {
  const userCode = String(typed ?? '')
    .toUpperCase()
    .replace(/[^A-Z]/g, '')
  return [...signIns.deviceCodes.values()].find(code => code.userCode === userCode && code.expiry > now)
}
