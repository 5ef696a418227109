import { firstValueFrom } from 'rxjs'
import { OttUserLoginAction } from '../../service-client/actions/ottuser'
import { qelUpdateConfig } from '../foundation/client/QeLConfig'
import { revudaClient } from '../foundation/client/revudaClient'

/** Calls the local service for the first demo account from now on, without any store. */
export const signInAsAlex = async () => {
  const login = new OttUserLoginAction({ partnerId: 1, username: 'alex', password: 'demo', udid: 'demo-living-room' })
  const { loginSession } = await firstValueFrom(revudaClient().request(login))
  qelUpdateConfig({ zs: loginSession?.zs })
}
