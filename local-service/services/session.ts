/*
 * Returns the caller's zs and ends sessions by deleting them from the shared state.
 */
import type { ServiceActions } from '../server/ServiceActions'
import { wireObject } from '../server/wireObject'

export const session: ServiceActions = {
  get: (_params, { session: { zs } }) => wireObject('RevudaSession', { zs }),

  /** Ends every session of the user on this device. */
  revoke: (_params, { state, session, user }) => {
    // A Map allows deletion during iteration, and the caller's own session goes too.
    for (const other of state.sessions.values())
      if (other.user === user && other.udid === session.udid) state.sessions.delete(other.zs)
    return true
  },
}
