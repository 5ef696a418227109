import type { SignMethod } from '@integration'

/** The browser leaves signing to the integration layer's own signer. */
export const signWithRsa: SignMethod | undefined = undefined
