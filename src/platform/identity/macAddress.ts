import { sha256Hex } from '@integration'

const MAC_ADDRESS_DIGITS = 12

/** Six pairs of upper-case hexadecimal digits joined by colons, however the address was written. */
export const macAddressFormat = (address: string): string => {
  const digits = address.replace(/[^\da-f]/gi, '').toUpperCase()
  return digits.length === MAC_ADDRESS_DIGITS ? (digits.match(/../g) ?? []).join(':') : address.toUpperCase()
}

/**
 * For a device without a readable address. The same seed always gives the same one: a new address at every
 * start would count as a new device, and soon fill the household's list.
 */
export const makeMacAddress = (seed: string): string => macAddressFormat(sha256Hex(seed).slice(0, MAC_ADDRESS_DIGITS))
