import { SsoAdapterProfileInvokeAction } from '../../../service-client/actions/ssoadapterprofile'
import { RevudaKeyValue } from '../../../service-client/types/values'
import { firstValue } from '../../foundation/client/firstValue'
import { revudaClient } from '../../foundation/client/revudaClient'
import { codeOf } from '../../foundation/errors/codeOf'

export interface SsoRequest {
  intent: string
  adapterData: { key: string; value: string }[]
}

export interface SsoReply {
  message?: string
  code?: string
  adapterData: Record<string, string | undefined>
}

/** Calls the operator's own systems through the service's SSO adapter. */
export const ssoClientInvoke = async (partnerId: number, { intent, adapterData }: SsoRequest): Promise<SsoReply> => {
  const action = new SsoAdapterProfileInvokeAction({
    intent,
    adapterData: adapterData.map(pair => new RevudaKeyValue(pair)),
  }).setRequestOptions({ partnerId })
  const reply = await firstValue(revudaClient().request(action))
  return {
    message: reply?.message,
    code: reply?.code,
    adapterData: Object.fromEntries(
      Object.entries(reply?.adapterData ?? {}).map(([key, wrapper]) => [key, wrapper.value]),
    ),
  }
}

/** Asks the operator to send the viewer a new password. Never fails. */
export const brelouserResetPassword = async (email: string, partnerId: number) => {
  try {
    const { message, code } = await ssoClientInvoke(partnerId, {
      intent: 'Reset Password',
      adapterData: [{ key: 'email', value: email }],
    })
    return { message, code }
  } catch (error) {
    return { code: codeOf(error), message: (error as Error | undefined)?.message }
  }
}
