import { sha256Hex } from '../utils/sha256Hex'

/** A device id of 16 hexadecimal digits, always the same for the same two texts. */
export const generateUdid = (first: string, second: string) =>
  sha256Hex(`${first}_${second}`).slice(0, 16).toUpperCase()
