import { firstValue } from '../../client/firstValue'
import { qelUpdateConfig } from '../../client/QeLConfig'
import { withTimeLimit } from '../../client/withTimeLimit'
import { QelError } from '../../errors/QelError'
import { maskSecrets } from '../../privacy/mask'
import { anonymousLogin, type LoginRecord } from '../ottUser'

/** A session that belongs to nobody. Start-up and renewal wait for it, so it has a time limit. */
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
