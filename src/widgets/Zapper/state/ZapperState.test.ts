import { assertPresence, startOfDay, updateShownTime } from '@integration'
import { runInAction, when } from 'mobx'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { picture } from '@/picture/picture'
import { playerStore } from '@/player/PlayerStore'
import { isLiveProgram } from '@/programmes/programState'
import { withDemoViewer } from '../../../../integration/testing/demoViewer'
import { loadChannelsWithDebounce } from './loadChannelsWithDebounce'
import { ZapperState } from './ZapperState'

const viewer = withDemoViewer()
const getStore = () => assertPresence(viewer.root.zapper)
let state: ZapperState

const open = (selectedChannelId: number, selectedProgramId?: number, timestamp = Date.now()) => {
  state?.disposeReactions()
  state = new ZapperState({ selectedChannelId, selectedProgramId, timestamp })
  state.addReactions()
}

const waitForProgram = async () => {
  await when(() => state.selectedProgram !== undefined)
  return assertPresence(state.selectedProgram)
}

const idAt = (position: number) => assertPresence(getStore().tvChannels.at(position)).id

beforeEach(async () => {
  await getStore().init()
  await when(() => getStore().isReadyPrograms)
  open(idAt(0))
  await waitForProgram()
})

afterEach(() => {
  state.disposeReactions()
  runInAction(() => Object.assign(playerStore, { asset: undefined, currentProgramId: 0 }))
  picture.send({ type: 'cancelled' })
  vi.useRealTimers()
})

it('wraps around both ends, and selects the live programme of the channel that it comes to', async () => {
  state.selectNextChannel()
  expect(state).toMatchObject({ selectedChannelId: idAt(-1), selectedProgram: undefined })
  expect((await waitForProgram()).linearId).toBe(idAt(-1))
  state.selectPreviousChannel()
  const program = await waitForProgram()
  expect([program.linearId, isLiveProgram(program)]).toEqual([idAt(0), true])
})

it('loads only the first and the last channel of a burst, and never selects a programme of another', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  for (let step = 0; step < 3; step++) state.selectPreviousChannel()
  await when(() => getStore().isReadyPrograms)
  state.selectNextProgram()
  expect([getStore().currentTvChannelId, state.selectedProgram]).toEqual([idAt(1), undefined])
  vi.advanceTimersByTime(500)
  expect(getStore().currentTvChannelId).toBe(idAt(3))
  expect((await waitForProgram()).linearId).toBe(idAt(3))
})

it('selects the live programme when a burst ends on the channel that is loaded', async () => {
  // A burst is a matter of time, which a busy machine stretches.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  state.selectPreviousChannel()
  const program = await waitForProgram()
  state.selectPreviousChannel()
  state.selectNextChannel()
  expect(state.selectedProgram).toBe(program)
})

it("walks into yesterday, and opens on yesterday's programme also when the channel list comes late", async () => {
  const yesterdayNoon = startOfDay(Date.now(), -1) + 12 * 3_600_000
  while (assertPresence(state.selectedProgram).data.startDate > yesterdayNoon) {
    state.selectPreviousProgram()
    await when(() => state.previousProgram !== undefined)
  }
  const { id, data } = assertPresence(state.selectedProgram)
  const channelId = idAt(0)
  state.disposeReactions()
  getStore().resetStore()

  open(channelId, id, data.startDate)
  expect((await waitForProgram()).id).toBe(id)
  expect(getStore().days).toEqual([startOfDay(data.startDate)])
})

it('asks again for a day that has failed', async () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  viewer.failOnce('asset/list')
  open(idAt(5), undefined, startOfDay(Date.now(), -1))
  await when(() => getStore().loadingDays.length === 0)
  expect(getStore().isReadyPrograms).toBe(false)
  await when(() => getStore().isReadyPrograms)
  expect(getStore().days).toEqual([startOfDay(Date.now(), -1)])
})

it('leaves no reload waiting when it closes', () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  loadChannelsWithDebounce(idAt(1))
  loadChannelsWithDebounce(idAt(2))
  open(idAt(0))
  vi.advanceTimersByTime(500)
  expect(getStore().currentTvChannelId).toBe(idAt(0))
})

describe('when the selected programme ends', () => {
  const endProgram = (hoursLater = 0) => {
    const program = assertPresence(state.selectedProgram)
    vi.useFakeTimers({ now: program.data.endDate + hoursLater * 3_600_000, toFake: ['Date'] })
    updateShownTime()
    return program
  }

  it.each([
    { when: 'at once', hoursLater: 0 },
    { when: 'after a night in standby', hoursLater: 15 },
  ])('goes on to what is on the air $when', async ({ hoursLater }) => {
    const ended = endProgram(hoursLater)
    const { linearId, data } = await waitForProgram()
    expect(linearId).toBe(ended.linearId)
    expect(data.startDate).toBeLessThanOrEqual(Date.now())
    expect(data.endDate).toBeGreaterThan(Date.now())
  })

  it.each([
    { how: 'from its beginning', isPaused: false },
    { how: 'later, from where it was paused', isPaused: true },
  ])('stays on one that is watched $how', ({ isPaused }) => {
    const { selectedProgram, selectedChannel, selectedProgramId } = state
    runInAction(() =>
      Object.assign(playerStore, {
        asset: isPaused ? selectedChannel : selectedProgram,
        currentProgramId: selectedProgramId,
      }),
    )
    if (isPaused) picture.send({ type: 'standsStill' })
    endProgram()
    expect(state.selectedProgram).toBe(selectedProgram)
  })
})

it('ignores the arrows without channels', () => {
  const channelId = idAt(0)
  getStore().resetStore()
  state.selectNextChannel()
  state.selectPreviousChannel()
  state.selectNextProgram()
  expect(state).toMatchObject({ selectedChannelId: channelId, selectedProgram: undefined })
})
