import { assertPresence, VodAsset } from '@integration'
import { when } from 'mobx'
import { afterEach, expect, it, vi } from 'vitest'
import { film } from '../../integration/testing/demoTitles'
import { detailsStore } from './detailsStore'
import { followPurchase } from './followPurchase'
import { withDetails } from './testing/withDetails'

const { demo, open } = withDetails()

afterEach(() => void vi.useRealTimers())

it('notices that somebody has rented the open film on another device', async () => {
  await open(film('The Glass Harbour'))
  const { asset } = detailsStore
  const { household } = assertPresence([...demo.service.state.users.values()].find(user => user.username === 'alex'))
  const nowS = Date.now() / 1000
  const getButtons = () => [detailsStore.buttonsData?.rent?.title, detailsStore.buttonsData?.watch?.title]
  expect(getButtons()).toEqual(['Rent', undefined])

  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const stop = followPurchase()
  household?.entitlements.push({
    id: 1,
    productType: 'ppv',
    productId: '1',
    mediaFileId: asset instanceof VodAsset ? asset.mediaFileId : undefined,
    mediaId: asset?.id,
    purchaseDate: nowS,
    endDate: nowS + 86_400,
    isRenewable: false,
  })
  vi.advanceTimersByTime(30_000)
  vi.useRealTimers()
  await when(() => detailsStore.isPurchased)
  expect(getButtons()).toEqual([undefined, 'Watch'])
  stop()
})
