import { noop } from '@/utils/noop'
import { logout } from '../../authentication/logout'

/** The sign-out reports its own failure, and nothing follows it here. */
export const signOut = (): void => void logout().catch(noop)
