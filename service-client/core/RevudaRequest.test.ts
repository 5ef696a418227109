import { expect, expectTypeOf, it, vi } from 'vitest'
import { AssetAddFromBulkUploadAction, AssetGetAction, AssetListAction } from '../actions/asset'
import { AssetFilePlayManifestAction } from '../actions/assetfile'
import { AssetHistoryCleanAction } from '../actions/assethistory'
import { ConfigurationsServeByDeviceAction } from '../actions/configurations'
import { PinValidateAction } from '../actions/pin'
import { RecordingBulkdeleteAction } from '../actions/recording'
import { SystemGetTimeAction, SystemGetVersionAction } from '../actions/system'
import { RevudaActionResult, RevudaLiveAsset } from '../types'
import { RevudaAPIException } from './exceptions'
import type { RevudaRequest } from './RevudaRequest'
import { RevudaRequestOptions } from './RevudaRequestOptions'
import { RevudaMultiResponse, RevudaResponse } from './RevudaResponse'

vi.spyOn(console, 'warn').mockImplementation(() => {})

it('lets a parameter beat an option of the request, and that a default option', () => {
  const defaults = new RevudaRequestOptions({ zs: 'session', language: '*', partnerId: 1, userId: 2 })
  const action = new AssetFilePlayManifestAction({ partnerId: 3, assetId: '42' })
    .setRequestOptions({ language: 'eng', partnerId: 4, currency: null })
    .setNetworkTag('tenletters')
    .setNetworkTag('elevenchars')
  expect(action.buildRequest(defaults, ' box ')).toEqual({
    service: 'assetfile',
    action: 'playManifest',
    zs: 'session',
    language: 'eng',
    partnerId: 3,
    userId: 2,
    currency__null: '',
    assetId: '42',
    isAltUrl: false,
    clientTag: 'box_tenletters',
  })
})

const refusal = { objectType: 'RevudaAPIException', code: '500016', message: 'Expired', args: { a: 1 } }
const refused = { code: '500016', message: 'Expired', args: { a: 1 } }
const empty = (expected: string) => ({
  code: 'client::response_type_error',
  message: `server response is undefined, expected '${expected}'`,
})

it.each<{ action: RevudaRequest; reply: unknown; result?: unknown; error?: object }>([
  { action: new PinValidateAction(), reply: { result: true }, result: true },
  { action: new PinValidateAction(), reply: { result: '1' }, result: true },
  { action: new PinValidateAction(), reply: { result: false }, error: empty('b / ') },
  { action: new PinValidateAction(), reply: { result: '0' }, error: empty('b / ') },
  { action: new SystemGetTimeAction(), reply: { result: '17' }, result: 17 },
  { action: new SystemGetTimeAction(), reply: { result: 'noon' }, error: empty('n / ') },
  { action: new SystemGetVersionAction(), reply: { result: '' }, error: empty('s / ') },
  { action: new AssetHistoryCleanAction(), reply: { result: { any: 'thing' } }, result: undefined },
  { action: new AssetHistoryCleanAction(), reply: { result: null }, result: undefined },
  { action: new AssetHistoryCleanAction(), reply: { result: refusal }, error: refused },
  { action: new AssetGetAction(), reply: { result: { error: refusal } }, error: refused },
  { action: new AssetGetAction(), reply: { error: refusal }, error: refused },
  { action: new AssetGetAction(), reply: { result: null }, error: empty('o / RevudaAsset') },
  {
    action: new AssetGetAction(),
    reply: { result: { objectType: 'RevudaLiveAsset', name: 'One' } },
    result: Object.assign(new RevudaLiveAsset(), { name: 'One' }),
  },
  {
    action: new AssetGetAction(),
    reply: { result: { name: 'One' } },
    error: {
      code: 'client::general_error',
      message:
        "Failed to create revuda object for property '' (type 'RevudaAsset'). provided response object is missing property 'objectType'.",
    },
  },
  { action: new RecordingBulkdeleteAction(), reply: { result: [] }, result: [] },
  { action: new RecordingBulkdeleteAction(), reply: { result: [{}] }, result: [new RevudaActionResult()] },
])('$action.constructor.name reads $reply', ({ action, reply, result, error }) => {
  const completion = vi.fn(() => {
    throw new Error('of the caller')
  })
  const outcome = action.setCompletion(completion).handleResponse(reply)
  expect(completion).toHaveBeenCalledExactlyOnceWith(outcome)
  expect(outcome.result).toEqual(result)
  if (error) expect(outcome.error).toMatchObject(error)
  else expect(outcome.error).toBeUndefined()
})

it('knows the type of its result', () => {
  expectTypeOf(new AssetListAction().handleResponse({}).result?.objects[0]?.name).toEqualTypeOf<string | undefined>()
  expectTypeOf(new PinValidateAction().handleResponse({}).result).toEqualTypeOf<boolean | undefined>()
})

it('keeps files out of the body, and knows their size', () => {
  const fileData = new FormData()
  const upload = new AssetAddFromBulkUploadAction({ fileData, uploadedFileSize: 5 })
  expect(upload.toRequestObject()).toEqual({ service: 'asset', action: 'addFromBulkUpload' })
  expect(upload.getFileInfo()).toEqual({ propertyName: 'fileData', file: fileData })
  expect(upload.uploadedFileSize).toBe(5)
  expect(upload.supportChunkUpload()).toBe(false)
  expect(new ConfigurationsServeByDeviceAction().getFormatValue()).toBe(20)
})

it('names the first error of a batch', () => {
  const failures = ['1', '2'].map(code => new RevudaResponse(undefined, new RevudaAPIException('', code)))
  const batch = new RevudaMultiResponse([new RevudaResponse(true), ...failures])
  expect([batch.length, batch.hasErrors(), batch.getFirstError()?.code]).toEqual([3, true, '1'])
  expect([new RevudaMultiResponse().hasErrors(), new RevudaMultiResponse().getFirstError()]).toEqual([false, null])
})
