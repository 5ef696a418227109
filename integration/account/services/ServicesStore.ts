import { actionBound, observable, observableRef, runInAction } from 'mobx'
import { type Stores, stores } from '../../container'
import { getCacheValue } from '../../foundation/cache/localCache'
import { codeOf } from '../../foundation/errors/codeOf'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { QelError } from '../../foundation/errors/QelError'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { type OperatorService, SERVICE_LIST_ERROR, ServicesListService } from './ServicesListService'

/** After signing in at the operator, the viewer chooses one of their services, which opens the session. */
export class ServicesStore {
  static moduleName = 'ServicesStore'
  static readonly WRONG_PASSWORD_ERROR_CODE = '1011'

  @observable accessor zs = ''
  @observableRef accessor service: OperatorService | undefined
  @observableRef accessor servicesList: OperatorService[] = []
  /** The viewer still has to choose a service. */
  @observable accessor serviceListRequiredToPresent: boolean | undefined

  params?: Partial<ApplicationParameters>
  servicesListService?: ServicesListService

  readonly #pages = new LatestCall()

  get loginStore(): Stores['loginStore'] {
    return stores.loginStore
  }

  @actionBound
  @errorHandling({ type: ErrorPriority.high })
  init(zs: string) {
    this.zs = zs
    this.params = stores.appParamsStore.params
    this.initializeServicesListService(zs)
  }

  initializeServicesListService(zs: string) {
    const service = new ServicesListService(zs)
    this.servicesListService = service
    return service
  }

  /** Always loads the first page, so at most 100 services are shown. */
  @actionBound async fetchServicesListPage(jwt: string) {
    const isLatest = this.#pages.begin()
    this.serviceListRequiredToPresent = true
    const pager = this.servicesListService ?? (await this.restorePager())
    pager.reset()
    pager.setBearer(jwt)
    pager.setParams(this.params ?? {})
    runInAction(() => {
      this.servicesList = []
    })
    const page = await pager.fetchNext()
    if (!isLatest()) return page
    runInAction(() => {
      this.servicesList = page
    })
    return this.servicesList
  }

  /** The operator's token may have expired while the viewer was choosing: then it is refreshed, once. */
  @actionBound
  @errorHandling({
    type: ErrorPriority.high,
    skipRetry: true,
    callback: () => stores.loginStore.errorHandlerCallback(),
  })
  async selectService(serviceId: string, isRetry = false): Promise<OperatorService | undefined> {
    try {
      const isSignedIn = await this.loginStore.loginByJwtToken(serviceId)
      // The operator's token was dropped by a sign-out or an anonymous login.
      if (isSignedIn === false) throw new QelError(SERVICE_LIST_ERROR, 500)
    } catch (error) {
      if (isRetry || codeOf(error) !== ServicesStore.WRONG_PASSWORD_ERROR_CODE) throw error
      await this.loginStore.refreshJwtToken()
      return this.selectService(serviceId, true)
    }
    const service = this.servicesList.find(({ id }) => id === serviceId)
    runInAction(() => {
      this.service = service
      this.serviceListRequiredToPresent = false
    })
    return service
  }

  @actionBound resetStore() {
    this.zs = ''
    this.servicesList = []
    this.service = undefined
    this.servicesListService?.reset()
  }

  /** Also drops the pager, which holds the operator's token. */
  @actionBound forgetHousehold() {
    this.#pages.dropPending()
    this.resetStore()
    this.serviceListRequiredToPresent = undefined
    this.servicesListService = undefined
  }

  private async restorePager() {
    const zs = (await getCacheValue<string>('zs', '')) ?? ''
    runInAction(() => {
      this.zs = zs
    })
    return this.initializeServicesListService(zs)
  }
}
