import { appStore, NETWORK_ERROR } from '../../../../integration'
import { showFailure } from '../../../errors/useFailures'
import { logger } from '../../../logging/logger'

const isUnanswered = (code: unknown): boolean => code === NETWORK_ERROR || String(code).startsWith('client::')

/** A refusal isn't reported: it would tell who has an account. A request that got no reply is. Never rejects. */
export const requestPasswordReset = async (email: string): Promise<void> => {
  try {
    const reply = await appStore.loginStore.ssoResetPassword(email)
    if (!reply || isUnanswered(reply.code)) showFailure()
  } catch (error) {
    logger.log(`Unexpected error during password reset: ${error}`, { category: 'LOGIN' })
    showFailure()
  }
}
