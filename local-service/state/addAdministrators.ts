import { createEmptyPartner } from '../partner/createPartners'
import type { DemoState } from './DemoState'
import { createUser } from './sessions'

/** One for the demo operator's account, and one for an account that has nothing yet. */
export const addAdministrators = ({ users, partner }: DemoState) => {
  const administrators = [
    { id: '401', username: 'admin', administers: partner },
    { id: '402', username: 'admin-empty', administers: createEmptyPartner() },
  ]
  for (const details of administrators)
    users.set(details.id, createUser({ ...details, password: 'demo', email: `${details.username}@lumo.example` }))
}
