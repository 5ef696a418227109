import { services } from '../services/services'
import type { CallContext, CallOptions, OpenAction, SessionAction, SessionContext } from './ServiceActions'
import { ServiceError } from './ServiceError'

export type Params = Record<string, unknown>

/** Answers one action with its result, or fails with a ServiceError. */
export const callAction = async (service: string, action: string, params: Params, context: CallContext) => {
  const actions = Object.hasOwn(services, service) ? services[service] : undefined
  const handler = actions && Object.hasOwn(actions, action) ? actions[action] : undefined
  if (!handler) {
    throw new ServiceError(
      '500005',
      `The local service doesn't answer "${service}/${action}" yet. Its actions stand in local-service/services.`,
    )
  }
  const withOptions = { ...context, options: params as CallOptions }
  if (typeof handler !== 'function') return (handler.open as Handler<OpenAction>)(params, withOptions)
  return (handler as Handler<SessionAction>)(params, withSession(params.zs, withOptions))
}

/** A handler declares what it reads of the parameters; what arrives is up to the caller. */
type Handler<A extends OpenAction | SessionAction> = (params: Params, context: Parameters<A>[1]) => unknown

/** Refuses a token that is unknown or has expired. Addresses beside the envelope use it too. */
export const withSession = (zs: unknown, context: CallContext): SessionContext => {
  const session = context.state.sessions.get(String(zs))
  if (!session || session.expiry <= context.now) throw new ServiceError('500016', 'The session has expired')
  return {
    ...context,
    session,
    user: session.user,
    get household() {
      if (!session.user.household) throw new ServiceError('1005', 'The user belongs to no household')
      return session.user.household
    },
  }
}
