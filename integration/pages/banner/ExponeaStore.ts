/*
 * Requests the banner for a page and publishes it as observable state. Within init the device type
 * is stored first, since getExponeaUiData reads it into the request body, and the answer is
 * published only while that call is still the latest. A disabled configuration and a failed
 * request both end as null, so isReady means that the question is settled, not that there is a
 * banner.
 */
import { action, observable, observableRef, runInAction } from 'mobx'
import { catchError, defer, map, type Observable, of } from 'rxjs'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { postJson } from '../../foundation/client/post'
import { qelLogger } from '../../foundation/client/qelLogger'
import { withTimeLimit } from '../../foundation/client/withTimeLimit'
import { isWebAddress } from '../../foundation/utils/addresses'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { type Banner, parseExponeaResponse } from './parseExponeaResponse'

const DEFAULT_DEVICE_TYPE = 'web'

/** Asks the banner service which banner to show on a page. */
export class ExponeaStore {
  static moduleName = 'ExponeaStore'

  @observable accessor isReady = false
  @observableRef accessor bannerData: Banner | null = null
  deviceType = DEFAULT_DEVICE_TYPE

  readonly #loads = new LatestCall()

  /** Emits the banner, or null when there is none. Never fails. */
  getExponeaUiData(bannerType: string, page: string): Observable<Banner | null> {
    const { dms } = stores.dmsStore
    const { enable, endpointsUiUrl, authorization } = dms?.exponea ?? {}
    if (!enable || !endpointsUiUrl || !isWebAddress(endpointsUiUrl)) {
      qelLogger('Exponea is disabled or dms.exponea.endpointsUiUrl is empty')
      return of(null)
    }
    const device = stores.deviceStore.householdDevice
    const body = {
      customer_ids: { brelo_id: stores.userStore.userData?.externalId },
      params: {
        banner_type: bannerType,
        brand_id: device?.brandId,
        family_id: device?.deviceFamilyId,
        page,
        device_type: this.deviceType,
        lang: stores.localizationStore.displayLanguage,
      },
    }
    const headers = { Accept: 'application/json', ...(authorization && { Authorization: authorization }) }
    // defer sends the request on subscription, not when the stream is built. catchError comes
    // after map so that the parser's throw for a banner without a button list also becomes null.
    return withTimeLimit(defer(() => postJson<Banner>(endpointsUiUrl, body, { headers, credentials: 'omit' }))).pipe(
      map(reply => parseExponeaResponse(reply, dms)),
      catchError(error => {
        qelLogger('Failed to load Exponea UI data', error)
        return of(null)
      }),
    )
  }

  async init(bannerType: string, page: string, deviceType = DEFAULT_DEVICE_TYPE) {
    const isLatest = this.#loads.begin()
    this.deviceType = deviceType
    const banner = await firstValue(this.getExponeaUiData(bannerType, page))
    // A superseded call must leave both fields alone, or an older page's banner could replace the
    // newer one.
    if (!isLatest()) return
    runInAction(() => {
      this.bannerData = banner ?? null
      this.isReady = true
    })
  }

  @action resetStore() {
    // Without this, a reply still on its way could set isReady again after the reset.
    this.#loads.dropPending()
    this.isReady = false
    this.bannerData = null
  }

  forgetHousehold() {
    this.resetStore()
  }
}
