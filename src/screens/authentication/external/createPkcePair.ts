import { sha256 } from '@noble/hashes/sha2.js'
import { utf8ToBytes } from '@noble/hashes/utils.js'
import { getRandomBytes } from '@/platform/randomBytes'

const VERIFIER_BYTES = 32

const toBase64Url = (bytes: Uint8Array): string =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '')

/** A fresh code verifier and its challenge (RFC 7636). The method is "S256" or "plain". */
export const createPkcePair = (method = 'S256') => {
  const codeVerifier = toBase64Url(getRandomBytes(VERIFIER_BYTES))
  const codeChallenge = method === 'plain' ? codeVerifier : toBase64Url(sha256(utf8ToBytes(codeVerifier)))
  return { codeVerifier, codeChallenge }
}
