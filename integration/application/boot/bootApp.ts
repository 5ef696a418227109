import { createRenewZsMiddleware } from '../../account/session/createRenewZsMiddleware'
import { loadViewerData } from '../../account/session/viewerData'
import { stores } from '../../container'
import { addMiddleware } from '../../foundation/client/revudaClient'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { setImageScale } from '../../foundation/images/railImages'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { createCategoryTree, createRootStore } from './createCategoryTree'
import { loadCustomerLogo, readCachedLogo } from './loadCustomerLogo'
import { offlineLauncherData } from './offlineLauncherData'

let removeRenewal: (() => void) | undefined

/** Replaces the middleware of an earlier boot, so that there is only ever one. */
const installRenewal = () => {
  removeRenewal?.()
  removeRenewal = addMiddleware(createRenewZsMiddleware(stores.loginStore))
}

const applyImageScale = ({ designParams: { imageScale } }: ApplicationParameters) => {
  if (imageScale) setImageScale(imageScale)
}

/**
 * A sign-in within the boot leaves the channels to the boot. They are also gone again when the viewer's language turns
 * out to be another than in the last run.
 */
export const loadMissingChannels = async () => {
  const { loginStore, linearRepository } = stores
  if (!loginStore.isAnonymous && !linearRepository.hasEntitlements) await loadViewerData('channels')
}

/** Starts the session and the stores, and builds the page tree. */
export const bootApp = async (params: ApplicationParameters, dms: DmsRecord, initAnalytics?: () => void) => {
  const { loginStore, userStore, localizationStore } = stores
  applyImageScale(params)
  await loginStore.init()
  installRenewal()
  try {
    await localizationStore.restoreRequestLanguage()
    await userStore.init()
    const { details } = await userStore.openSession()
    initAnalytics?.()
    await userStore.initBitrate()
    await userStore.initDataSavingMode()
    await localizationStore.chooseLanguages()

    // These need the session and its language, but not each other.
    const logo = loadCustomerLogo()
    const [tree] = await Promise.all([
      createCategoryTree(dms),
      localizationStore.loadTexts(),
      stores.transactionStore.init(),
      !loginStore.isAnonymous && loadViewerData('favourites'),
      loadMissingChannels(),
      // A device that was removed signs the viewer out, which boots anew: only then may this boot fail.
    ]).finally(() => details)
    if (!tree) throw new Error('cannot parse category tree')

    void tree.rootStore.assetDetailsPages.init(dms)
    stores.concurrencyStore.init()
    stores.keyboardStore.setUp((dms.staticAssetsUrl ?? '') + featureEnabler.variation('keyboardsStaticPath'))
    void stores.cookiesStore.init()
    // The server of the pictures may be slow: unless the logo has come by now, that of the last start will do.
    const cachedLogo = await readCachedLogo()
    return { ...tree, customerLogo: await (cachedLogo ? Promise.race([logo, cachedLogo]) : logo) }
  } finally {
    loginStore.setPostLoginProcessing(false)
  }
}

/** Builds the launcher's built-in pages, without a session. */
export const bootAppOffline = async (params: ApplicationParameters) => {
  applyImageScale(params)
  installRenewal()
  await stores.userStore.init()
  await stores.localizationStore.initOffline()
  await stores.transactionStore.init()
  return {
    categoryTree: offlineLauncherData,
    ...createRootStore(offlineLauncherData),
    customerLogo: await readCachedLogo(),
  }
}
