import type forge from 'node-forge'
import { getNow } from '../../../service-client/core/serviceTime'
import { twoDigits } from '../../foundation/utils/twoDigits'

/** The platform's own signer: gets the text and the private key, gives the signature. */
export type SignMethod = (text: string, privateKey: string) => Promise<string>

export interface SignatureRequest {
  /** RSA, as PEM text, or its DER form in Base64 or hexadecimal. */
  privateKey: string
  username: string
  password: string
  serviceParam?: string
  clientId: string
  udid: string
  signMethod?: SignMethod
}

export interface LoginSignature {
  /** 14 digits. */
  signatureTimestamp: string
  /** Base64; absent when the key can't be used. */
  signedString?: string
}

/** The operator's server expects the minute to be one ahead, without a carry into the hour. */
const toTimestamp = (date: Date) =>
  date.getFullYear() +
  [date.getMonth() + 1, date.getDate(), date.getHours(), date.getMinutes() + 1, date.getSeconds()]
    .map(twoDigits)
    .join('')

const readKey = ({ pki, asn1, util }: typeof forge, text: string) => {
  if (text.includes('-----BEGIN')) return pki.privateKeyFromPem(text)
  const digits = text.replace(/\s/g, '')
  const der = /^[\da-f]+$/i.test(digits) ? util.hexToBytes(digits) : util.decode64(digits)
  return pki.privateKeyFromAsn1(asn1.fromDer(der))
}

/** The signature that goes with a user name and password to the operator's sign-in server. */
export const signingCertificate = async ({
  privateKey,
  username,
  password,
  serviceParam,
  clientId,
  udid,
  signMethod,
}: SignatureRequest): Promise<LoginSignature> => {
  // Loaded on demand: only devices need it, and only to sign in.
  const { default: forge } = await import('node-forge')
  const signatureTimestamp = toTimestamp(new Date(getNow()))
  const text = `username=${username}&password=${password}&service=${serviceParam ?? ''}&clientId=${clientId}&tvDeviceId=${udid}&signatureTimestamp=${signatureTimestamp}`
  let key: forge.pki.rsa.PrivateKey
  try {
    key = readKey(forge, privateKey)
  } catch {
    console.warn('The key that signs logins cannot be read')
    return { signatureTimestamp }
  }
  if (signMethod) {
    const pem = forge.pki.privateKeyToPem(key).replaceAll('\r', '')
    return { signatureTimestamp, signedString: (await signMethod(text, pem)).replaceAll('\n', '') }
  }
  const digest = forge.md.sha256.create().update(text, 'utf8')
  return { signatureTimestamp, signedString: forge.util.encode64(key.sign(digest)) }
}
