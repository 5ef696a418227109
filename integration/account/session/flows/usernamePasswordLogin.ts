import { firstValue } from '../../../foundation/client/firstValue'
import { getServicesTokenByUsernameAndPassword, type OperatorToken } from '../operatorToken'
import type { Credentials } from '../ottUser'
import { signInSettings } from '../signInSettings'

export interface OperatorLogin extends Credentials {
  udid: string
  /** Names the operator's service; defaults to the build's setting. */
  BreloAuthServiceParam?: string
  digSign?: string
  /** The signature's timestamp. */
  currentDate?: string
  clientId?: string
}

/** Gets the operator's token. The viewer isn't signed in yet: they choose one of their services first. */
export const usernamePasswordLogin = async ({
  username,
  password,
  udid,
  BreloAuthServiceParam = signInSettings().USERNAME_PASSWORD_SERVICE_URL,
  digSign,
  currentDate,
  clientId,
}: OperatorLogin): Promise<{ token: OperatorToken }> => {
  const token = await firstValue(
    getServicesTokenByUsernameAndPassword(
      username,
      password,
      udid,
      BreloAuthServiceParam,
      digSign,
      currentDate,
      clientId,
    ),
  )
  if (token instanceof Error) throw token
  if (!token?.jwt) throw new Error('vordallError.somethingWrong')
  return { token }
}
