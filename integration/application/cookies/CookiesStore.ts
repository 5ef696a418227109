import { action, observable } from 'mobx'
import { stores } from '../../container'
import { CookieNameEnum, checkDocumentExist, getCookie, setCookie } from '../../foundation/browser/cookies'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { toBoolean } from '../../foundation/utils/toBoolean'

/** Seconds. */
export const ONE_YEAR = 31_536_000

/** The viewer's consent to cookies. It is kept in cookies, so only a web page ever has it. */
export class CookiesStore {
  static moduleName = 'CookiesStore'

  @observable accessor cookieAccepted = false
  @observable accessor cookiePolicyUrl: string | undefined

  @action
  @errorHandling()
  async init() {
    this.checkCookieConfirmation()
    this.cookiePolicyUrl = stores.dmsStore.dms?.gdpr.cookiePolicyUrl
  }

  @action checkCookieConfirmation() {
    const stored = getCookie(CookieNameEnum.acceptCookie)
    if (stored !== undefined) this.cookieAccepted = toBoolean(stored)
  }

  @action acceptCookiePromt(userAgent: string, ip = '') {
    if (!checkDocumentExist()) return
    const circumstances = { ip, date: Date.now(), userAgent, userId: stores.userStore.userData?.id }
    setCookie(CookieNameEnum.acceptCookie, 'true', { 'max-age': ONE_YEAR })
    setCookie(CookieNameEnum.cookiesPromt, JSON.stringify(circumstances), { 'max-age': ONE_YEAR })
    this.cookieAccepted = true
  }
}
