import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/** A device id of 16 hexadecimal digits, always the same for the same two texts. */
export const generateUdid = (first: string, second: string) =>
  bytesToHex(sha256(utf8ToBytes(`${first}_${second}`)))
    .slice(0, 16)
    .toUpperCase()
