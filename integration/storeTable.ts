import { DeviceStore } from './account/household/DeviceStore'
import { ServicesStore } from './account/services/ServicesStore'
import { LoginStore } from './account/session/LoginStore'
import { UserStore } from './account/user/UserStore'
import { Analytics } from './foundation/analytics/Analytics'
import { DmsStore } from './foundation/dms/DmsStore'
import { ErrorStore } from './foundation/errors/ErrorStore'
import { AppParametersStore } from './foundation/parameters/AppParametersStore'
import { ToastStore } from './foundation/toasts/ToastStore'

/** Every store of the layer by its token, wing by wing. The type of `stores` derives from it. */
export const STORE_TABLE = {
  // foundation
  analytics: Analytics,
  appParamsStore: AppParametersStore,
  dmsStore: DmsStore,
  errorStore: ErrorStore,
  toastStore: ToastStore,

  // catalogue

  // account
  deviceStore: DeviceStore,
  loginStore: LoginStore,
  servicesStore: ServicesStore,
  userStore: UserStore,

  // viewing

  // pages

  // application
}
