import type { RevudaLoginResponse } from '../../../../service-client'
import { QelError } from '../../../foundation/errors/QelError'

/** What a login reply holds; fails with the error that stands in its place. */
export const requireSession = (reply: RevudaLoginResponse | Error | undefined) => {
  if (reply instanceof Error) throw reply
  const zs = reply?.loginSession?.zs
  if (!zs) throw new QelError('The service signed nobody in')
  return { zs, user: reply.user }
}
