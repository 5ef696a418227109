import { OttUserLoginAction } from '../../../service-client/actions/ottuser'
import type { Middleware } from './revudaClient'
import { withTimeLimit } from './withTimeLimit'

/** Fails single requests that stay unanswered, so that nobody waits for them in front of a screen. */
export const limitRequests: Middleware = (_, action) => replies =>
  // A slow operator may stand behind a sign-in, whose callers have limits of their own.
  action instanceof OttUserLoginAction ? replies : withTimeLimit(replies)
