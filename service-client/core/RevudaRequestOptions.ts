import { b, type Initial, n, o, s } from './properties'
import { RevudaObjectBase } from './RevudaObjectBase'
import type { ObjectClass } from './registry'
import { type } from './type'

/** Also the fields of the catalogue's `RevudaRequestConfiguration`. */
export const requestOptions = {
  partnerId: n,
  userId: n,
  language: s,
  currency: s,
  /** The session token. */
  zs: s,
  responseProfile: o('RevudaBaseResponseProfile'),
  abortOnError: b,
  abortAllOnError: b,
  skipCondition: o('RevudaSkipCondition'),
}

/** Options that are written into a request's body before its own parameters. */
export class RevudaRequestOptions extends type(RevudaObjectBase, requestOptions) {
  /** Never sent, and never read from a reply. */
  acceptedTypes: ObjectClass[]

  constructor(initial?: RequestOptions) {
    super(initial)
    this.acceptedTypes = initial?.acceptedTypes ?? []
  }
}

export type RequestOptions = Initial<typeof requestOptions> & { acceptedTypes?: ObjectClass[] }
