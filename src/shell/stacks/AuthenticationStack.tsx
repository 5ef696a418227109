/*
 * Shows the sign-in routes of the platform and runs the two sign-in hooks for as long as this
 * stack is mounted.
 */
import { commonStackOptions } from '@/navigation/screenOptions'
import { isTV } from '@/platform/device'
import { migrationRoute } from './migrationRoute'
import { MobileAuthenticationStackGroup } from './mobile/MobileAuthenticationStackGroup'
import { Navigator } from './Stack'
import { TVAuthenticationStackGroup } from './tv/TVAuthenticationStackGroup'
import { useSelfSignIn } from './useSelfSignIn'
import { useSignOutNotice } from './useSignOutNotice'

/**
 * Built once when the module loads; the navigator needs the group element itself, not a component
 * around it.
 */
const routes = isTV ? TVAuthenticationStackGroup() : MobileAuthenticationStackGroup()

export const AuthenticationStack = () => {
  useSelfSignIn()
  useSignOutNotice()
  return (
    <Navigator screenOptions={commonStackOptions}>
      {routes}
      {migrationRoute}
    </Navigator>
  )
}
