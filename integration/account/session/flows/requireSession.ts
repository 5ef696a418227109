import type { RevudaLoginResponse } from '../../../../service-client'
import { QelError } from '../../../foundation/errors/QelError'

/** The token and user of a login reply. Throws when the reply is an error or has no token. */
export const requireSession = (reply: RevudaLoginResponse | Error | undefined) => {
  if (reply instanceof Error) throw reply
  const zs = reply?.loginSession?.zs
  if (!zs) throw new QelError('The service signed nobody in')
  return { zs, user: reply.user }
}
