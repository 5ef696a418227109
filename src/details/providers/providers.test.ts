import { assertPresence, Movie } from '@integration'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { navigationServices } from '@/navigation/navigationServices'
import { localStorage } from '@/platform/localStorage'
import { film } from '../../../integration/testing/demoTitles'
import { detailsStore } from '../detailsStore'
import { withDetails } from '../testing/withDetails'
import { setActivationModalDisableStatus } from './activationModal'
import { openProviderApp, openProviderAppLink } from './openProviderApp'
import { providerStore } from './providerStore'

const { open } = withDetails()
const STORE_PAGE = 'https://play.google.com/store/apps/details?id=example.vesper'

/** Presses "Watch" on a provider's film, and collects the addresses that are opened. */
const watch = async () => {
  await open(film('The Unfinished Atlas'))
  const opened: string[] = []
  vi.stubGlobal('open', (url: string) => opened.push(url))
  vi.stubGlobal('window', globalThis)
  detailsStore.buttonsData?.watch?.onPress?.()
  return opened
}

afterEach(() => {
  vi.unstubAllGlobals()
  localStorage.removeItem('DISABLE_HBO_ACTIVATION_MODAL')
})

describe("a provider's film", () => {
  it('shows the activation modal, and opens although the modal forgets the film at once', async () => {
    const opened = await watch()
    expect([navigationServices.getCurrentScreen(), opened]).toEqual(['ActivationModal', []])
    openProviderApp()
    providerStore.clearProviderAsset()
    await expect.poll(() => opened).toEqual([expect.stringContaining('vesper')])
  })

  it('skips the modal when the viewer has asked for that', async () => {
    setActivationModalDisableStatus(true, 'Hbo')
    const opened = await watch()
    await expect.poll(() => opened).toHaveLength(1)
    expect(navigationServices.getCurrentScreen()).toBe('DetailsScreen')
  })

  it.each([
    { link: 'https://vesper.example/watch/1', expected: 'https://vesper.example/watch/1' },
    { link: 'javascript:alert(1)', expected: STORE_PAGE },
  ])('with the link $link opens $expected', async ({ link, expected }) => {
    const opened = await watch()
    assertPresence(detailsStore.asset instanceof Movie ? detailsStore.asset : undefined).data.metas.Deeplink = link
    await openProviderAppLink()
    await expect.poll(() => opened).toEqual([expected])
  })
})
