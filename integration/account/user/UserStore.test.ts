import { runInAction } from 'mobx'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { RevudaOTTUser, RevudaStringValue } from '../../../service-client'
import { stores } from '../../container'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { installEmptyCache } from '../../testing/emptyCache'
import '../..'

const { userStore, dmsStore, toastStore } = stores

const userWith = (dynamicData: Record<string, string>) =>
  new RevudaOTTUser({
    username: 'ann',
    dynamicData: Object.fromEntries(
      Object.entries(dynamicData).map(([key, value]) => [key, new RevudaStringValue({ value })]),
    ),
  })

beforeEach(() => {
  installEmptyCache()
  const localVqSettings = {
    '4k': { top_range_bitrate: 20 },
    HD: { top_range_bitrate: 8 },
    sd: { top_range_bitrate: 3 },
  }
  runInAction(() => {
    dmsStore.dms = { bitrateLimitationManagement: { bitrateLimit: 1.5, localVqSettings } } as unknown as DmsRecord
  })
})

describe('the quality of the picture', () => {
  it.each([
    { bitrate: 0, quality: 'UHD', offered: 0 },
    { bitrate: 3, quality: 'SD', offered: 3 },
    // The best one can only be had as "Auto".
    { bitrate: 20, quality: 'UHD', offered: undefined },
    { bitrate: undefined, quality: 'HD', offered: undefined },
  ])('is $quality with $bitrate megabits, of which $offered stays after a restart', async row => {
    if (row.bitrate !== undefined) await userStore.setBitrate(row.bitrate)
    await userStore.getMultiCastQuality(userWith({}))
    expect(userStore.multiCastQuality).toBe(row.quality)
    await userStore.initBitrate()
    expect(userStore.userBitrate).toBe(row.offered)
  })

  it("is what the household's line allows, whatever the viewer has chosen", async () => {
    await userStore.setBitrate(3)
    await userStore.getMultiCastQuality(userWith({ household_bandwidth: '50M' }))
    expect(userStore.multiCastQuality).toBe('50M')
  })

  it('is limited while data is saved, and tells how the change went', async () => {
    toastStore.clearAll()
    await userStore.setBitrate(8)
    await userStore.setDataSavingMode(true)
    expect(userStore.userBitrate).toBe(1.5)
    await userStore.setDataSavingMode(false)
    expect(userStore.userBitrate).toBe(8)
    expect(toastStore.list.map(({ label }) => label)).toEqual(['setBitrate', 'setDataSavingMode', 'setDataSavingMode'])
  })
})

it('drops the user who is still on the way when the store is reset', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const loading = userStore.loadUserData(userWith({ customer_type: '2' }))
  userStore.resetStore()
  expect(await loading).toBe(false)
  expect(userStore.userData).toBeUndefined()
})
