/** A content provider of the operator's configuration, as served. */
interface ServedProvider {
  title?: string
  activationUrl?: string
  shortActivationUrl?: string
  metaKey?: string
  metaValue?: string
  providerImageUrl?: string
  supportPhone?: string
  iOsStore?: string
  androidStore?: string
  lgStore?: string
  tizenStore?: string
  appPackageName?: string
  alternativeIconName?: string
  lgAppPackageName?: string
  samsungAppPackageName?: string
  DevicesNotAllowedDeepLinkBrandIds?: string
  DevicesNotAllowedGoDirectlyToStoreBrandIds?: string
  enabled?: boolean
  showPopupBeforePlayback?: boolean
}

export const normalizingProviderData = (served: ServedProvider) => ({
  ...(served.title && { title: served.title }),
  /** Where a viewer activates the provider's account; the short form shows on screen. */
  activationUrl: served.activationUrl || '',
  shortActivationUrl: served.shortActivationUrl || '',
  /** The meta, and its value, that mark the provider's assets. */
  metaKey: served.metaKey,
  metaValue: served.metaValue,
  providerImageUrl: served.providerImageUrl || '',
  supportPhone: served.supportPhone || '',
  iOsStore: served.iOsStore,
  androidStore: served.androidStore,
  lgStore: served.lgStore,
  tizenStore: served.tizenStore,
  appPackageName: served.appPackageName,
  alternativeIconName: served.alternativeIconName || '',
  lgAppPackageName: served.lgAppPackageName || '',
  samsungAppPackageName: served.samsungAppPackageName || '',
  devicesNotAllowedDeepLinkBrandIds: served.DevicesNotAllowedDeepLinkBrandIds || '',
  devicesNotAllowedGoDirectlyToStoreBrandIds: served.DevicesNotAllowedGoDirectlyToStoreBrandIds || '',
  enabled: served.enabled || false,
  showPopupBeforePlayback: served.showPopupBeforePlayback || false,
})

export type ProviderData = ReturnType<typeof normalizingProviderData> & {
  /** The viewer's activation code. `ProvidersRepository` sets it and the next two fields. */
  code?: string
  /** `activationUrl` with the code at its end. */
  fullActivationUrl?: string
  /** False while a provider that needs a code and an address lacks one of them. */
  isConfigured?: boolean
}

export const prepareProviders = <Served, Provider>(
  providers: Record<string, Served>,
  normalize: (served: Served) => Provider,
): Record<string, Provider> =>
  Object.fromEntries(Object.entries(providers).map(([name, served]) => [name, normalize(served)]))
