import { runInAction } from 'mobx'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { featureEnabler } from '../flags/featureEnabler'
import { asyncSentryLogger } from './asyncSentryLogger'
import type { ErrorReportingClient } from './ErrorReportingClient'
import { SentryDebugLog, sentryDebugLog } from './sentryDebugLog'

const finish = vi.fn()
const scope = { setSpan: vi.fn(), setTag: vi.fn() }
const client: ErrorReportingClient = {
  captureException: vi.fn(),
  setUser: vi.fn(),
  startTransaction: vi.fn(() => ({ finish })),
  configureScope: change => change(scope),
}

class Store {
  @asyncSentryLogger('AppBoot')
  async boot(value: string) {
    if (value === 'fail') throw new Error('no boot')
    return value
  }
}

const setFlag = (isOn: boolean) =>
  runInAction(() => {
    featureEnabler.variations = new Map([['sentryLogger', isOn]])
  })

beforeEach(() => {
  sentryDebugLog.init(client)
  setFlag(true)
})
afterEach(() => {
  SentryDebugLog.sentryInstance = undefined
  vi.clearAllMocks()
})

it.each(['ok', 'fail'])('times the method, and passes on that it went %s', async value => {
  const call = new Store().boot(value)
  if (value === 'ok') await expect(call).resolves.toBe('ok')
  else await expect(call).rejects.toThrow('no boot')
  expect(client.startTransaction).toHaveBeenCalledWith({ name: 'AppBoot.boot' })
  expect(scope.setTag.mock.calls).toEqual([
    ['logType', 'asyncMethodDecorator'],
    ['className', 'AppBoot'],
    ['methodName', 'boot'],
  ])
  expect(finish).toHaveBeenCalledOnce()
})

it('runs the method also when the reporting client fails', async () => {
  vi.spyOn(console, 'error').mockReturnValueOnce()
  vi.mocked(client.startTransaction).mockImplementationOnce(() => {
    throw new Error('no reporting')
  })
  await expect(new Store().boot('ok')).resolves.toBe('ok')
})

it('stays out of the way while its flag is off', async () => {
  setFlag(false)
  await expect(new Store().boot('ok')).resolves.toBe('ok')
  expect(client.startTransaction).not.toHaveBeenCalled()
})
