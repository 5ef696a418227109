import { Linear, Program } from '@integration'
import { beforeEach, expect, it, vi } from 'vitest'
import { navigationServices } from '@/navigation/navigationServices'
import { createTestNavigator } from '@/navigation/testing/createTestNavigator'
import { playerStore } from '@/player/PlayerStore'
import { configStore } from '@/stores/configStore'
import { withDemoViewer } from '../../../../integration/testing/demoViewer'
import { linearRecord, programRecord } from '../../../../integration/testing/entityRecords'
import {
  handleZapperInfoPress,
  handleZapperPlayPausePress,
  handleZapperProgramPress,
  handleZapperRecordPress,
  isProgramAvailableForPlayout,
} from './pressHandlers'

const HOUR_MS = 3_600_000
const hours = (from: number, to: number) => ({
  startDate: Date.now() + from * HOUR_MS,
  endDate: Date.now() + to * HOUR_MS,
})
const live = hours(-1, 1)
const past = { ...hours(-2, -1), enableCatchUp: true }
const expired = { ...past, enableCatchUp: false }
const future = hours(1, 2)
const mosaic = { externalId: 'event', mosaicInfo: { isMosaicEvent: '1', type: 'mosaic' as const } }
const gap = { notFound: true }

const player = { name: 'PlayerScreen' }
const pin = { name: 'EnterPinPopup' }
const mosaicScreen = { name: 'MosaicScreen', params: { assetId: linearRecord().id } }
const details = (externalId?: string) => ({ name: 'DetailsScreenOverlay', params: { context: 'zapper', externalId } })

withDemoViewer()
beforeEach(() => {
  playerStore.currentProgramId = 0
  configStore.setFeatureFlags({ QEL_MOSAIC_ENABLED: true })
  navigationServices.setNavigator(
    createTestNavigator(['BaseScreen', 'PlayerScreen', 'DetailsScreenOverlay', 'MosaicScreen', 'EnterPinPopup']),
  )
})

const select = (fields: Parameters<typeof programRecord>[0]) => ({
  channel: new Linear(linearRecord()),
  program: new Program(programRecord(fields)),
  handleZapperVisibilityOnRCUPress: vi.fn(),
  onZapperNavigation: vi.fn(),
})

it('info on a gap opens nothing, and keeps the zapper', () => {
  const { program, handleZapperVisibilityOnRCUPress, onZapperNavigation } = select({ ...live, ...gap })
  handleZapperInfoPress(handleZapperVisibilityOnRCUPress, onZapperNavigation, program)
  expect(navigationServices.getCurrentScreen()).toBe('BaseScreen')
  expect(handleZapperVisibilityOnRCUPress).not.toHaveBeenCalled()
})

it.each([
  { what: 'a live programme', fields: live, route: player, plays: 'channel', closes: true },
  { what: 'a past programme', fields: past, route: player, plays: 'program', closes: true },
  { what: 'a live gap', fields: { ...live, ...gap }, route: player, plays: 'channel', closes: true },
  { what: 'a past gap', fields: { ...past, ...gap }, route: { name: 'BaseScreen' } },
  { what: 'a live mosaic gap', fields: { ...live, ...gap, ...mosaic }, route: mosaicScreen },
  { what: 'a live mosaic', fields: { ...live, ...mosaic }, route: mosaicScreen, closes: false },
  { what: 'a past mosaic', fields: { ...past, ...mosaic }, route: details('event'), closes: false },
  { what: 'an expired mosaic', fields: { ...expired, ...mosaic }, route: details(), closes: false },
  { what: 'a future programme', fields: future, route: details(), closes: false },
  { what: 'a live adult programme', fields: { ...live, adult: true }, route: pin, closes: false },
  { what: 'a future adult programme', fields: { ...future, adult: true }, route: pin, closes: false },
  { what: 'an expired adult programme', fields: { ...expired, adult: true }, route: pin, closes: false },
] as const)('OK on $what leads to $route.name', row => {
  const context = select(row.fields)
  handleZapperProgramPress(context)
  expect(navigationServices.getCurrentRoute()).toMatchObject(row.route)
  expect(context.handleZapperVisibilityOnRCUPress.mock.lastCall?.[0]).toBe(row.closes)
  if (row.plays) expect(playerStore.pendingAsset).toBe(context[row.plays])
})

it("play opens a live mosaic by its channel's id", () => {
  handleZapperPlayPausePress(select({ ...live, ...mosaic }))
  expect(navigationServices.getCurrentRoute()).toMatchObject(mosaicScreen)
})

it('play takes only live programmes and catch-ups', () => {
  const programs = [live, past, expired, future, { ...live, ...gap }].map(fields => select(fields).program)
  expect(programs.map(isProgramAvailableForPlayout)).toEqual([true, true, false, false, false])
})

it.each([
  { isPlaying: true, route: { name: 'DetailsScreenOverlay', params: { context: 'player' } } },
  { isPlaying: false, route: pin },
])('info on an adult programme leads to $route.name when playing is $isPlaying', ({ isPlaying, route }) => {
  const { program, handleZapperVisibilityOnRCUPress, onZapperNavigation } = select({ ...live, adult: true })
  if (isPlaying) playerStore.currentProgramId = program.id
  handleZapperInfoPress(handleZapperVisibilityOnRCUPress, onZapperNavigation, program)
  expect(navigationServices.getCurrentRoute()).toMatchObject(route)
  expect(handleZapperVisibilityOnRCUPress).toHaveBeenCalledExactlyOnceWith(false)
})

it.each([
  { what: 'a programme', fields: future, orders: 1 },
  { what: 'a gap in the guide', fields: { ...future, ...gap }, orders: 0 },
])('the record key on $what orders $orders recordings', ({ fields, orders }) => {
  const { program } = select(fields)
  const addRecord = vi.spyOn(program, 'addRecord').mockResolvedValue(undefined)
  handleZapperRecordPress(program)
  expect(addRecord).toHaveBeenCalledTimes(orders)
})
