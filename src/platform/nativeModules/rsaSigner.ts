import type { SignMethod } from '@integration'
import { requireOptionalNativeModule } from 'expo'

interface AndroidSigner {
  sign(message: string, privateKeyPem: string, algorithm: string): Promise<string>
}

const native = requireOptionalNativeModule<AndroidSigner>('AndroidSigner')

/** Signing in JavaScript blocks a box for seconds. Absent on Apple devices, which are fast enough for it. */
export const signWithRsa: SignMethod | undefined = native
  ? (message, privateKey) => native.sign(message, privateKey, 'SHA256withRSA')
  : undefined
