import { firstValue } from '../../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../../foundation/client/QeLConfig'
import { withTimeLimit } from '../../../foundation/client/withTimeLimit'
import { QelError } from '../../../foundation/errors/QelError'
import { maskSecrets } from '../../../foundation/privacy/mask'
import { anonymousLogin, type LoginRecord } from '../ottUser'

/** Has a time limit, because boot and renewal wait for it. */
export const openAnonymousSession = async (login: LoginRecord) => {
  const session = await firstValue(withTimeLimit(anonymousLogin(login)))
  if (!session?.zs) throw new QelError('The service opened no anonymous session')
  return session.zs
}

export const anonymousUserLogin = async (login: LoginRecord) => {
  try {
    const zs = await openAnonymousSession(login)
    qelUpdateConfig({ zs })
    return zs
  } catch (error) {
    console.warn('retry', maskSecrets(error))
    throw error
  }
}
