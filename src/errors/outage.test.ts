import { readdirSync, readFileSync } from 'node:fs'
import { inspect } from 'node:util'
import { appStore, EpgStore, KeyboardType, PlayoutStoreV2Type, serviceReturn, stores, VodAsset } from '@integration'
import { runInAction } from 'mobx'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { film, programme, series } from '../../integration/testing/demoTitles'
import { withDemoViewer } from '../../integration/testing/demoViewer'
import { eventually } from '../../integration/testing/railService'
import { ErrorType } from './ErrorType'
import { errorStore } from './errorStore'
import { isServiceAway } from './isServiceAway'
import { repeatFailedCalls } from './repeatFailedCalls'
import { routeFailures } from './useVORDALListener'

const demo = withDemoViewer()

/** All that the service knows of its households: recordings, orders, devices, lists, PINs, settings. */
const readHouseholds = () => {
  const { households, users } = demo.service.state
  return inspect([households, users], { depth: 12, maxArrayLength: null, maxStringLength: null })
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue()
  runInAction(() => {
    runState.appStoreState = AppStoreState.LOADED
  })
  const stop = routeFailures()
  return () => {
    stop()
    errorStore.clearAllErrors()
  }
})

/** Calls in an outage, lets the service return, and gives what has become of the call by then. */
const callInOutage = async (call: () => unknown) => {
  const before = readHouseholds()
  let outcome = 'waits'
  const endOutage = demo.service.addFault({ status: 502 })
  Promise.resolve(call()).then(
    () => {
      outcome = 'succeeded'
    },
    () => {
      outcome = 'failed'
    },
  )
  await eventually(() => expect(outcome === 'failed' || errorStore.errors.length > 0).toBe(true))
  const during = outcome
  endOutage()
  await serviceReturn.look()
  await repeatFailedCalls(ErrorType.Critical)
  await eventually(() => expect(outcome).not.toBe('waits'))
  return { during, after: outcome, isUnchanged: readHouseholds() === before }
}

describe('a call that only reads', () => {
  const reads: Record<string, () => unknown> = {
    'KeyboardStore.init': () => appStore.keyboardStore.init({ type: KeyboardType.login }),
    'AppStore.reloadCategoryTree': () => appStore.reloadCategoryTree(),
    'PlayoutStoreV2.init': () => appStore.playoutStoreV2.init({ type: 'vod', id: film('Harbour Lights').id } as never),
    'TimeWatcher.startNextProgram': () => stores.timeWatcher.startNextProgram(Date.now(), 1),
    'EpgStore.init': () => demo.root.pages.find(page => page instanceof EpgStore)?.init(),
    'DetailsStore.init': () =>
      demo.root.detailsStore.init({ ...series('The Ferry to Sandholm'), isDetailsSeries: true }),
  }

  beforeEach(async () => {
    await appStore.playoutStoreV2.init({ type: PlayoutStoreV2Type.CATCHUP, id: programme('past').id })
  })

  it.each(Object.entries(reads))('%s waits for the service, and changes nothing there', async (_name, call) => {
    expect(await callInOutage(call)).toEqual({ during: 'waits', after: 'succeeded', isUnchanged: true })
  })

  it('is in this table if it may be repeated', () => {
    const marked = readdirSync('integration', { recursive: true, encoding: 'utf8' })
      .filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'))
      .flatMap(file => {
        const text = readFileSync(`integration/${file}`, 'utf8')
        const className = /moduleName = '(\w+)'/.exec(text)?.[1]
        const methods = text.matchAll(/@errorHandling\(\{[^}]*reads: true[^}]*\}\)\s*(?:@.*\s*)*(?:async )?(\w+)\(/g)
        return [...methods].map(([, name]) => `${className}.${name}`)
      })
    expect(marked.sort()).toEqual(Object.keys(reads).sort())
  })
})

describe('a part of the service that gives no answer', () => {
  it.each([
    { fault: 'a gateway page', status: 502 },
    { fault: 'a general refusal', code: '500000' },
  ])('fails its reads after one repetition, and is no outage: $fault', async ({ fault: _, ...fault }) => {
    const { detailsStore } = demo.root
    demo.service.addFault({ action: 'asset/*', ...fault })
    await expect(detailsStore.init(film('The Glass Harbour'))).rejects.toBeUndefined()
    expect([isServiceAway(), errorStore.errors]).toEqual([false, []])
  })

  it('is repeated when the gap was only a moment’s', async () => {
    demo.service.addFault({ action: 'asset/*', status: 502, times: 1 })
    await demo.root.detailsStore.init(film('The Glass Harbour'))
    expect(demo.root.detailsStore.asset?.data.title).toBe('The Glass Harbour')
  })
})

let rental: VodAsset['rents'][number] | undefined

/** Its failure can also be a result. */
const order = async () => {
  const result = await rental?.rent()
  if (result?.state !== 'OK') throw result
}

describe('a change that a viewer has asked for in an outage', () => {
  beforeEach(async () => {
    const { detailsStore } = demo.root
    await detailsStore.init(film('The Glass Harbour'))
    rental = detailsStore.asset instanceof VodAsset ? detailsStore.asset.rents[0] : undefined
  })

  it.each<{ name: string; call: () => unknown }>([
    { name: 'an order', call: order },
    { name: 'a new recording', call: () => appStore.recordRepository.addRecord({ assetId: programme('future').id }) },
    { name: 'a deletion of all recordings', call: () => appStore.recordRepository.deleteRecords('DELETE_ALL') },
    { name: 'the removal of a device', call: () => appStore.deviceStore.removeHouseholdDevice('other-device') },
    { name: 'a new PIN', call: () => appStore.parentalPinStore.updatePurchasePin('9876') },
    { name: 'another language', call: () => appStore.localizationStore.setAudioLanguage('de') },
  ])('fails at once and is never sent later: $name', async ({ call }) => {
    expect(await callInOutage(call)).toEqual({ during: 'failed', after: 'failed', isUnchanged: true })
  })
})
