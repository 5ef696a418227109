import { appStore } from '@integration'
import { showFailure } from '@/errors/useFailures'
import { logger } from '@/logging/logger'

/** The service itself has failed, or nobody has answered. All other codes are about the address. */
const isFailure = (code: unknown): boolean => /^(client::|1$|5000\d\d$)/.test(String(code))

/**
 * Resolves with whether the link can be confirmed, and reports a failure itself. A refusal is confirmed, too: it would
 * tell who has an account.
 */
export const requestPasswordReset = async (email: string): Promise<boolean> => {
  try {
    const reply = await appStore.loginStore.ssoResetPassword(email)
    if (reply && !isFailure(reply.code)) return true
  } catch (error) {
    logger.log(`Unexpected error during password reset: ${error}`, { category: 'LOGIN' })
  }
  showFailure()
  return false
}
