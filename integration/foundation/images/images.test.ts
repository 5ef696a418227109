/*
 * Checks the way from a served picture to what a card shows: sizes and resizer addresses, the map
 * keyed by ratio and type, the choice of a rail's picture, the loading of image types, and
 * pictures turned into data URLs. The size and rail cases are pure calculations on fixed input,
 * while the last two groups queue replies on a scripted `fetch`. `imageTypes` is module state that
 * outlives a test, so the rail cases rely on it still being empty when their table is built.
 */
import { firstValueFrom } from 'rxjs'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { RevudaMediaAsset, RevudaMediaImage } from '../../../service-client'
import { scriptFetch } from '../../testing/scriptedFetch'
import { getBase64ImageFromUrl } from './getBase64ImageFromUrl'
import { getImageByHeightV2, toQelImages } from './imageMap'
import { getRatioByType, getRatiosByImageTypes, imageTypes } from './imageTypes'
import {
  findRailImage,
  findRailImageByType,
  findRailImageV2,
  findRailImageV3,
  type RailImageProperties,
} from './railImages'
import { getResizerUrl, getWidthByHeight } from './sizes'

const fetch = scriptFetch()

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue()
})
afterEach(() => {
  vi.restoreAllMocks()
})

// Fractions are rounded up, 300.2 to 301, and a size of 0 or undefined adds no segment to the
// address.
it.each([
  [[300.2, 0, undefined], 'U/height/301'],
  [[300, 534, 80], 'U/height/300/width/534/quality/80'],
  [[], 'U'],
])('asks for the size %j by %s', (sizes, url) => expect(getResizerUrl('U', ...sizes)).toBe(url))

// Widths are rounded up as well: 7 / 9 * 16 is 12.4, which gives 13. Without a height or a ratio
// the width is 0.
it.each([
  [90, '16x9', 160],
  [7, '16x9', 13],
  [135, '16:9', 240],
  [0, '16x9', 0],
  [150, undefined, 0],
])('%s high and %s is %s wide', (height, ratio, width) => expect(getWidthByHeight(height, ratio)).toBe(width))

const image = (imageTypeId: number, ratio: string) =>
  new RevudaMediaImage({ imageTypeId, ratio, url: `${imageTypeId}` })
/**
 * Types 1 and 2 share a ratio, so the key "16x9" ends up with picture 2, while "1" and "2" keep
 * their own.
 */
const images = toQelImages([image(1, '16x9'), image(2, '16x9'), image(3, '2x3')])

it('keeps the last picture of a ratio and each one under its type', () => {
  // Objects list integer-like keys first, in ascending order, and other keys as they were
  // inserted; hence the types come before the ratios.
  expect(Object.entries(images).map(([key, { url }]) => [key, url])).toEqual([
    ['1', '1'],
    ['2', '2'],
    ['3', '3'],
    ['16x9', '2'],
    ['2x3', '3'],
  ])
})

describe('the picture on a card', () => {
  // 150 / 9 * 16 is 266.7, so the card is 267 wide. The address asks for twice the layout size,
  // 300 by 534, as `imageScale` is 2.
  const landscape = { height: 150, width: 267, originImageUrl: '2', imageUrl: '2/height/300/width/534' }
  const poster = { height: 150, width: 100, originImageUrl: '3', imageUrl: '3/height/300/width/200' }
  const service = new RevudaMediaAsset()
  // A served asset has its pictures in a list and wraps each meta in `value`; the record below has
  // a map and plain metas. `findRailImage` tells them apart by whether `images` is an array.
  Object.assign(service, { images: [image(2, '16x9'), image(3, '2x3')], metas: { default_ratio: { value: '2x3' } } })
  const record = { images, metas: { default_ratio: '2x3', asset_presentation_image_type: 3 } }
  const rail = (more: RailImageProperties) => ({ assetImageHeight: 150, sizeIndex: 1, ...more })

  // The calls in this table run while the tests are being collected, before any image type has
  // loaded. Type 9 therefore has no ratio of its own, and the rail's ratio sets the size, or 0 by
  // 0 if there is none. With `assetImageSource` set, the asset's own metas win over the rail's
  // values.
  it.each<[string, object, object]>([
    ['by ratio', findRailImageV2(record, rail({ assetPresentationRatio: '16x9' })), landscape],
    [
      'by the asset’s own ratio',
      findRailImageV2(record, rail({ assetPresentationRatio: '16x9', assetImageSource: 'manual' })),
      poster,
    ],
    ['by type', findRailImageV3(record, rail({ assetPresentationImageType: 2 })), landscape],
    [
      'by the asset’s own type',
      findRailImageV3(record, rail({ assetPresentationImageType: 2, assetImageSource: 'manual' })),
      poster,
    ],
    ['of an asset as served', findRailImage(service, rail({ assetPresentationRatio: '16x9' })), landscape],
    [
      'of an asset as served, by its own ratio',
      findRailImage(service, rail({ assetPresentationRatio: '16x9', assetImageSource: 'manual' })),
      poster,
    ],
    ['of an asset as served, by type', findRailImageByType(service, rail({ assetPresentationImageType: 3 })), poster],
    ['without a ratio', findRailImage(record, rail({})), { height: 0, width: 0 }],
    ['without a ratio, for records', findRailImageV2(record, rail({})), { height: 150, width: 0 }],
    [
      'of a type that nobody knows',
      findRailImageV3(record, rail({ assetPresentationImageType: 9, assetPresentationRatio: '2x3' })),
      { height: 150, width: 100 },
    ],
    [
      'of a type that nobody knows, without a ratio',
      findRailImageV3(record, rail({ assetPresentationImageType: 9 })),
      { height: 0, width: 0 },
    ],
  ])('%s', (_, found, expected) => expect(found).toEqual(expected))
})

describe('image types', () => {
  // Results stand in the order of the requests: ratios first, then image types.
  const reply = (types: object) =>
    new Response(
      JSON.stringify({
        result: [
          { objectType: 'RevudaRatioListResponse', objects: [{ objectType: 'RevudaRatio', id: 1, name: '2x3' }] },
          types,
        ],
      }),
    )

  it('load with their ratios, and stay when a later load fails', async () => {
    // Type 4 names ratio 99, which the ratio list lacks, so it is dropped from `imageTypes`.
    const objects = [
      { objectType: 'RevudaImageType', id: 3, ratioId: 1, systemName: 'poster' },
      { objectType: 'RevudaImageType', id: 4, ratioId: 99, systemName: 'without a ratio' },
    ]
    fetch.mockResolvedValueOnce(reply({ objectType: 'RevudaImageTypeListResponse', objects }))
    await expect(firstValueFrom(getRatiosByImageTypes())).resolves.toBeUndefined()
    // The import is a live binding, so it shows the array that the load has just assigned.
    expect(imageTypes).toEqual([{ id: 3, ratio: '2x3', systemName: 'poster' }])
    expect([getRatioByType(3), getRatioByType(4)]).toEqual(['2x3', undefined])
    // The name "poster" leads to type 3, whose id is the key into `images`; 300 / 3 * 2 gives the
    // width of 200.
    expect(getImageByHeightV2(300, 'poster', images)).toEqual({
      url: '3/height/300/width/200',
      width: 200,
      height: 300,
    })

    // One failed part is enough: the error is thrown before `imageTypes` is assigned, so the
    // earlier list stays. It arrives as the stream's value, which is why the promise resolves.
    fetch.mockResolvedValueOnce(reply({ error: { objectType: 'RevudaAPIException', code: '1', message: 'no' } }))
    await expect(firstValueFrom(getRatiosByImageTypes())).resolves.toBeInstanceOf(Error)
    expect(imageTypes).toHaveLength(1)
  })
})

describe('getBase64ImageFromUrl', () => {
  // The content type decides, not the status, so a picture sent with 404 still counts.
  it.each([
    { type: 'image/webp', status: 200 },
    { type: 'image/webp', status: 404 },
    { type: 'application/octet-stream', status: 200 },
    { type: 'binary/octet-stream', status: 200 },
  ])('gives a picture served as $type with status $status as a data URL', async ({ type, status }) => {
    // Includes 0 and 255, the ends of the byte range; three bytes fill four base64 characters
    // without padding.
    const body = new Uint8Array([0, 255, 16])
    fetch.mockResolvedValueOnce(new Response(body, { status, headers: { 'content-type': type } }))
    await expect(getBase64ImageFromUrl('u')).resolves.toBe(`data:${type};base64,AP8Q`)
  })

  it.each([
    ['an error page', 404],
    ['the sign-in page of a public network', 200],
  ])('takes %s for no picture', async (_, status) => {
    const headers = { 'content-type': 'text/html; charset=utf-8' }
    fetch.mockResolvedValueOnce(new Response('<html>', { status, headers }))
    // The error message names the status, even when that is 200.
    await expect(getBase64ImageFromUrl('u')).rejects.toThrow(String(status))
  })
})
