import { commonStackOptions } from '../../navigation/screenOptions'
import { isTV } from '../../platform/device'
import { migrationRoute } from './migrationRoute'
import { MobileAuthenticationStackGroup } from './mobile/MobileAuthenticationStackGroup'
import { Navigator } from './Stack'
import { TVAuthenticationStackGroup } from './tv/TVAuthenticationStackGroup'
import { useSelfSignIn } from './useSelfSignIn'

const routes = isTV ? TVAuthenticationStackGroup() : MobileAuthenticationStackGroup()

export const AuthenticationStack = () => {
  useSelfSignIn()
  return (
    <Navigator screenOptions={commonStackOptions}>
      {routes}
      {migrationRoute}
    </Navigator>
  )
}
