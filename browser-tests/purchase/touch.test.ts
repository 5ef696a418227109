import { describe, expect, it } from 'vitest'
import { film } from '../../integration/testing/demoTitles'
import { openDetails } from '../details/openDetails'
import { expectText } from '../elements'
import type { Viewer } from '../harness'
import { setUpApplication } from '../setUpApplication'
import { countPayments } from './payments'

const application = await setUpApplication()
let viewer: Viewer

describe.each([
  { device: 'phone', account: 'declined', answer: /Your bank declined/ },
  { device: 'tablet', account: 'pending', answer: /Your payment is on its way/ },
] as const)('on a $device', ({ device, account, answer }) => {
  it(`rents an option and tells the bank's answer: ${account}`, async () => {
    viewer = await application.open(device, { account })
    const { page } = viewer
    await openDetails(viewer, film('The Glass Harbour'))
    await page.getByTestId('detailsScreen-rent').tap()
    await viewer.expectScreen('MultipleRentOptionsModal')
    await viewer.screenshot(`purchase-${device}-options`)
    await page.getByText('5.99€ for 7 days').tap()
    await expectText(viewer, '/ for 7 days')
    await page.getByTestId('pinField').pressSequentially('1111')
    await expectText(viewer, 'That’s not the right PIN.')
    await viewer.screenshot(`purchase-${device}-pin`)
    await page.getByTestId('pinField').pressSequentially('4321')
    await expectText(viewer, answer)
    await viewer.screenshot(`purchase-${device}-status`)
    await page.getByTestId('closeButton').tap()
    await viewer.expectScreen('DetailsScreen')
    expect(countPayments(application)).toBe(1)
    expect(viewer.errors).toEqual([])
  })

  it('shows the subscriptions, a package and both provider modals', async () => {
    viewer = await application.open(device, { account: device === 'phone' ? 'complete' : 'alex' })
    const { page } = viewer
    await viewer.navigate('SubscriptionsScreen')
    await page.getByTestId('subscription-hbo').waitFor()
    await viewer.screenshot(`purchase-${device}-subscriptions`)
    await page.getByTestId('subscription-hbo').tap()
    await viewer.expectScreen('ProviderEntitlementsModal')
    await expectText(viewer, device === 'phone' ? 'VSP-7310' : 'How do I get Vesper?')
    await viewer.screenshot(`purchase-${device}-entitlements`)
    await page.getByTestId('closeButton').tap()
    await page.getByTestId('subscriptionsCards-0').tap()
    await page.getByTestId('purchaseNotAllowed').waitFor()
    await viewer.screenshot(`purchase-${device}-package`)
    await page.getByTestId('purchaseBack').tap()
    await viewer.expectScreen('SubscriptionsScreen')
    await page.getByTestId('headerBack').last().tap()

    await openDetails(viewer, film('The Unfinished Atlas'))
    await page.getByTestId('detailsScreen-watch').tap()
    await page.getByRole('checkbox').tap()
    await viewer.screenshot(`purchase-${device}-activation`)
    await page.getByText('Open Vesper').tap()
    await viewer.expectScreen('DetailsScreen')
    expect(await page.evaluate(() => lumo.localStorage.getItem('DISABLE_HBO_ACTIVATION_MODAL'))).toBe('true')
  })
})
