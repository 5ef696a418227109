import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { RevudaOTTUser, RevudaStringValue } from '../../../service-client'
import { stores } from '../../container'
import { normalizingProviderData } from '../../foundation/dms/providers'
import { QeLDms } from '../../foundation/dms/QeLDms'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { freshStores } from '../../testing/freshStores'
import { startScriptedService } from '../../testing/scriptedService'

const provider = (metaValue: string | undefined, details: Parameters<typeof normalizingProviderData>[0] = {}) =>
  normalizingProviderData({ metaKey: 'Provider', metaValue, providerImageUrl: `${metaValue}.png`, ...details })

const loadUser = (key: string, value: string) =>
  stores.userStore.loadUserData(new RevudaOTTUser({ dynamicData: { [key]: new RevudaStringValue({ value }) } }))

beforeEach(() => {
  startScriptedService()
  freshStores().dmsStore.dms = {
    ...assertPresence(QeLDms),
    prePaidUserId: 2,
    providers: {
      nameless: provider(undefined),
      hbo: provider('hbo', { enabled: true, activationUrl: 'go?code=', DevicesNotAllowedDeepLinkBrandIds: '22, 23' }),
      off: provider('off'),
      bought: provider('bought'),
      gone: provider('gone'),
    },
  }
})

afterEach(() => vi.unstubAllGlobals())

describe('ProvidersRepository', () => {
  it('has the activation code of the signed-in viewer only', async () => {
    const { providersRepository: repository, userStore, dmsStore } = stores
    await loadUser('hbo_go_code', 'A1')
    expect(repository.providerSettings.hbo).toMatchObject({ fullActivationUrl: 'go?code=A1', isConfigured: true })
    userStore.resetStore()
    repository.forgetHousehold()
    expect(dmsStore.dms?.providers.hbo).toMatchObject({ fullActivationUrl: 'go?code=', isConfigured: false })
  })

  it.each([
    [{ Provider: 'HBO' }, 'hbo'],
    [{ Provider: 'other' }, undefined],
    [{}, undefined],
  ])('takes an asset with the metas %j for %s', (metas, name) => {
    expect(stores.providersRepository.calculateAssetProviders(metas)).toBe(name)
  })

  it.each([
    ['Hbo Kids', 'hbo.png'],
    ['Off the wall', undefined],
    ['', undefined],
  ])('gives the grid "%s" the logo %s', (name, logo) => {
    expect(stores.providersRepository.providerGridLogo(name)).toBe(logo)
  })

  it('keeps providers out of the search that are neither enabled nor purchased', () => {
    const { providersRepository: repository } = stores
    const tags = { ExternalPackageProviderName: ['bought'] }
    repository.calculatePurchasedProviders([{ assetPackage: { data: { tags } } }])
    expect(repository.searchWsql).toBe("(and Provider != 'off' (and Provider != 'gone'))")
  })

  it.each([
    ['1', ['hbo']],
    ['2', []],
  ])('offers customers of type %s the providers %j', async (type, expected) => {
    await loadUser('customer_type', type)
    stores.providersRepository.calculateAvailableProviders()
    expect(stores.providersRepository.availableProviders).toEqual(expected)
  })

  it.each([
    ['hbo', 22, false],
    ['hbo', 23, false],
    ['hbo', 2, true],
    ['off', 2, false],
  ])('allows deep links to %s on brand %i: %s', (name, brandId, isAllowed) => {
    stores.appParamsStore.params = { deviceAttributes: { brandId } }
    expect(stores.providersRepository.isDeviceAllowedDeepLink(name)).toBe(isAllowed)
  })
})
