import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { isAndroid, isAndroidTV } from '@/platform/device'
import { openLink, openSystemLink } from '@/platform/links/openLink'
import { QelAndroidLibrary } from '@/platform/nativeModules/QelAndroidLibrary'
import { type ProviderAsset, providerStore } from './providerStore'

export const onProviderAppOpeningError = (): void => errorStore.addError({ type: ErrorType.ActionCanNotBeCompleted })

const openStorePage = (asset: ProviderAsset | undefined) => {
  const settings = asset?.providerSettings
  return openLink(isAndroid ? settings?.androidStore : settings?.iOsStore, onProviderAppOpeningError)
}

const openDeepLink = async (asset: ProviderAsset | undefined) => {
  let link: string | undefined
  try {
    link = await asset?.watch()
  } catch {
    // "Content is not supported": the details screen has already shown it.
    return
  }
  await (link ? openSystemLink(link, () => openStorePage(asset)) : openStorePage(asset))
}

const isInstalled = (applicationsJson: string, packageName: string | undefined): boolean => {
  try {
    const applications: { packageName?: string }[] = JSON.parse(applicationsJson)
    return Boolean(packageName) && applications.some(application => application.packageName === packageName)
  } catch {
    // An unreadable list leads to the store page, like a missing application.
    return false
  }
}

/** Opens the held asset's deep link, or else the provider's page in the app store. */
export const openProviderAppLink = (): Promise<void> => openDeepLink(providerStore.getProviderAsset())

export const openProviderApp = (): void => {
  // Read now: the activation modal clears it before the list of applications arrives.
  const asset = providerStore.getProviderAsset()
  if (!isAndroidTV) return void openDeepLink(asset)
  QelAndroidLibrary?.getInstalledApps(
    () => openStorePage(asset),
    json => (isInstalled(json, asset?.providerSettings?.appPackageName) ? openDeepLink(asset) : openStorePage(asset)),
  )
}
