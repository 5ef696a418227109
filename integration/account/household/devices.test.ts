import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import {
  RevudaHouseholdDevice,
  RevudaHouseholdDeviceListResponse,
  RevudaStreamingDevice,
  RevudaStreamingDeviceListResponse,
} from '../../../service-client'
import { firstValue } from '../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { lastBodyOf, scriptFetch } from '../../testing/scriptedFetch'
import { addBrandToDevices } from './addBrandToDevices'
import { paymentClientPost } from './paymentRouter'
import { pinValidateParental } from './pins'
import { mergeDevicesWithStreamingDevices } from './streamingDevices'

const fetch = scriptFetch()
beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue()
  qelUpdateConfig({ zs: 'token' })
})
afterEach(() => {
  vi.restoreAllMocks()
})

describe('devices of the household', () => {
  it('are marked when they stream', () => {
    const objects = ['a', 'b', 'c'].map(udid => new RevudaHouseholdDevice({ udid }))
    const devices = new RevudaHouseholdDeviceListResponse({ totalCount: 3, objects })
    const streaming = new RevudaStreamingDeviceListResponse({ objects: [new RevudaStreamingDevice({ udid: 'b' })] })
    const merged = mergeDevicesWithStreamingDevices(devices, streaming)
    expect(merged.objects.map(({ isStreaming }) => isStreaming)).toEqual([false, true, false])
    expect(mergeDevicesWithStreamingDevices(devices).objects.some(({ isStreaming }) => isStreaming)).toBe(false)
  })

  it('are named, and ordered by what happens on them', async () => {
    const brands = [{ objectType: 'RevudaDeviceBrand', id: 3, name: 'Tablet' }]
    fetch.mockResolvedValueOnce(
      Response.json({ result: { objectType: 'RevudaDeviceBrandListResponse', totalCount: 1, objects: brands } }),
    )
    const devices = await addBrandToDevices([
      { udid: 'never', brandId: 999, activatedOn: 0 },
      { udid: 'early', name: 'Kitchen', brandId: 3, lastActivityTime: 900 },
      { udid: 'late', name: 'late', brandId: 3, lastActivityTime: 1000, activatedOn: 1_700_000_000 },
      { udid: 'never either', name: 'Attic' },
      { udid: 'streams', name: 'Sofa', isStreaming: true },
    ])
    expect(devices.map(({ name }) => name)).toEqual(['Sofa', 'Tablet', 'Kitchen', undefined, 'Attic'])
    expect(devices[1]).toMatchObject({ activatedOn: 1_700_000_000_000, lastActivityTime: 1_000_000 })
    expect(devices[3]).toMatchObject({ activatedOn: 0, deviceBrandName: undefined })
  })
})

it.each([
  ['an error', { error: { objectType: 'RevudaAPIException', code: '5002', message: 'Wrong' } }, '5002'],
  ['"false"', false, expect.any(String)],
])('takes %s for a wrong PIN', async (_, result, error) => {
  fetch.mockResolvedValueOnce(Response.json({ result }))
  await expect(firstValue(pinValidateParental('0000'))).rejects.toMatchObject({ error, message: expect.any(String) })
})

describe('paymentClientPost', () => {
  it.each<[string, () => Promise<Response>, object]>([
    ['passes the reply on', async () => Response.json({ state: 'Pending' }), { state: 'Pending' }],
    [
      'gives the code of a refusal',
      async () => Response.json({ code: 999002 }, { status: 400 }),
      { state: 'ERROR', code: 999002 },
    ],
    ['has a code for a page', async () => new Response('<h1>', { status: 502 }), { state: 'ERROR', code: '1' }],
    ['never fails', () => Promise.reject(new TypeError('offline')), { state: 'ERROR', code: '1' }],
  ])('%s', async (_, answer, expected) => {
    fetch.mockImplementationOnce(answer)
    const body = { purchase: { productId: 1 } }
    expect(await paymentClientPost(3001, body)).toEqual(expected)
    expect(lastBodyOf(fetch)).toMatchObject({ ...body, zs: 'token' })
    expect(body).not.toHaveProperty('zs')
  })
})
