import { afterAll, beforeAll, vi } from 'vitest'
import { wireObject } from '../../local-service/server/wireObject'
import type { CategoryNode } from '../catalogue/categories/CategoryNode'
import { stores } from '../container'
import { startOfDay } from '../foundation/utils/time'
import { categoryNode } from './categoryNode'
import { setUpRailTests, startRailService, wireMetas } from './railService'
import { refuse } from './scriptedService'

const HOUR_S = 3600

export const LINEAR_TYPE = 600

/** A channel's id is its number plus 1000. */
export const channelId = (number: number) => 1000 + number

export const numbersOf = (channels: readonly { channelNumber: number }[]) =>
  channels.map(({ channelNumber }) => channelNumber)

/** A guide or zapper node with the filters 3 and 4. */
export const guideNode = (epgProperty: Partial<CategoryNode['epgProperty']> = {}) => {
  const node = categoryNode()
  return { ...node, epgProperty: { ...node.epgProperty, filters: [{ id: 3 }, { id: 4 }], ...epgProperty } }
}

/** Fresh stores for each test, in a time zone with daylight-saving time. */
export const setUpLiveTests = () => {
  setUpRailTests()
  beforeAll(() => void vi.stubEnv('TZ', 'Europe/Berlin'))
  afterAll(() => void vi.unstubAllEnvs())
}

export const setToday = (date: string) => vi.useFakeTimers({ now: new Date(`${date}T15:00`), toFake: ['Date'] })

/** Two-hour programmes, starting at half past, so that one always crosses midnight. */
const programmesBetween = (linearAssetId: number, from: number, to: number, name: string) => {
  const length = 2 * HOUR_S
  const first = Math.floor((from - HOUR_S / 2) / length) * length + HOUR_S / 2
  return Array.from({ length: Math.floor((to - first) / length) + 1 }, (_, index) => {
    const startDate = first + index * length
    const id = linearAssetId * 1e10 + startDate
    const endDate = startDate + length
    return wireObject('RevudaProgramAsset', { id, type: 0, name, linearAssetId, startDate, endDate })
  })
}

/** A scripted service with the given channel numbers, all entitled and loaded into the repository. */
export const startLiveService = async (numbers: number[], toId = channelId) => {
  const toAsset = (number: number) =>
    wireObject('RevudaLiveAsset', { id: toId(number), type: LINEAR_TYPE, metas: wireMetas({ ChannelNumber: number }) })
  const control = {
    entitled: numbers,
    /** Channel numbers by collection id; a collection that is not listed has all. */
    collections: {} as Record<number, number[]>,
    isFailing: false,
    programTitle: 'Show',
    /** "number:day" of each day requested, with the day as an offset from today. */
    loadedDays: [] as string[],
  }

  const findProgrammes = (wSql: string, pageIndex: number) => {
    const [id = 0, from = 0, ...times] = [...wSql.matchAll(/'(\d+)'/g)].map(([, digits]) => Number(digits))
    const offset = Math.round((from * 1000 - startOfDay()) / 86_400_000)
    if (pageIndex === 1) control.loadedDays.push(`${numbers.find(number => toId(number) === id)}:${offset}`)
    return programmesBetween(id, from, times.at(-1) ?? from, control.programTitle)
  }
  const find = ({ idEqual, wSql = '' }: { idEqual?: number; wSql?: string }, pageIndex: number) => {
    if (idEqual) return (control.collections[idEqual] ?? numbers).map(toAsset)
    if (wSql.includes('linear_media_id')) return findProgrammes(wSql, pageIndex)
    return (wSql.includes('entitled_assets') ? control.entitled : numbers).map(toAsset)
  }

  const service = startRailService({
    'asset/list': ({ filter, pager }) => {
      const found = find(filter, pager.pageIndex)
      return control.isFailing ? refuse() : found
    },
  })
  await stores.linearRepository.init(LINEAR_TYPE)
  return Object.assign(control, service)
}
