/*
 * Runs the guide, the zapper and the recordings of a signed-in application against a local service
 * with 200 channels. The service is started once, before the application that needs its address,
 * and is closed after the last test. Sign-in and stores are shared, so what one test loads,
 * selects or records is still there for the next. Most tests first load one channel's day through
 * the guide and then work with its programmes.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { type LocalService, startLocalService } from '../../../local-service/startLocalService'
import { Program } from '../../catalogue/entities/Program'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { startOfDay } from '../../foundation/utils/time'
import { signIn, startTestApplication } from '../../testing/testApplication'
import { EpgStore } from '../guide/EpgStore'

let service: LocalService
beforeAll(async () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  // Port 0 lets the system choose a free port, so the address is known only from the started
  // service.
  service = await startLocalService({ port: 0, channelCount: 200 })
  await startTestApplication(service.url)
  await signIn()
})
afterAll(() => service.close())

const rootStore = () => assertPresence(stores.appStore.rootStore)

/** The programmes of one row of the guide, with the day at `offset` loaded. */
const loadRow = async (number: number, offset: number) => {
  // The guide is found by its class among the root store's pages, so its position there doesn't
  // matter.
  const guide = assertPresence(rootStore().children.find(page => page instanceof EpgStore))
  await guide.init()
  // Waits for the channels as well, since the lookup below would fail on a list that isn't filled
  // yet.
  await vi.waitFor(() => expect(guide.isReadyTvChannel).toBe(true))
  const channel = assertPresence(guide.tvChannels.find(({ channelNumber }) => channelNumber === number))
  const day = startOfDay(Date.now(), offset)
  guide.setVisibleTvChannel(channel)
  await guide.loadPrograms(day, channel, true)
  // Placeholders are dropped, so a day that didn't load gives an empty list instead of passing for
  // a loaded one.
  const programs = guide.innerEpgData.get(channel.id)?.[day]?.filter(item => item instanceof Program) ?? []
  return { guide, channel, programs }
}

it('lists a large line-up in the guide, without the channels that the household may not see', async () => {
  const { guide, channel, programs } = await loadRow(105, -1)
  const numbers = guide.tvChannels.map(({ channelNumber }) => channelNumber)
  expect(numbers.length).toBeGreaterThan(150)
  // The filter keeps the guide's own order, so this checks that 31 is absent and also that 5 comes
  // before 105.
  expect(numbers.filter(number => [5, 31, 105].includes(number))).toEqual([5, 105])
  expect(channel.parentalRating).toBe(16)
  expect(programs.length).toBeGreaterThan(10)
})

it('shows the mosaic in the row of its source channel', async () => {
  const { programs } = await loadRow(30, 1)
  expect(programs.map(({ data }) => data.title)).toContain('Matchday Multiview')
})

it('zaps down from the first channel to the last, and then shows that one’s programmes', async () => {
  const zapper = assertPresence(rootStore().zapper)
  await zapper.init()
  await vi.waitFor(() => expect(zapper.isReadyPrograms).toBe(true))
  await zapper.switchChannelByChannelNumber(1)
  // Stepping back from the first channel has to wrap round to the last one.
  const last = await zapper.switchChannel(-1)
  expect(last).toBe(zapper.tvChannels.at(-1))
  expect(stores.playoutStore.currentAsset?.id).toBe(last?.id)
  await zapper.init({ currentTvChannelId: last?.id })
  await vi.waitFor(() => expect(zapper.programs[0]?.linear).toBe(last))
})

it('selects the source channel of a mosaic programme in the zapper', async () => {
  const { programs, channel } = await loadRow(30, 1)
  const event = assertPresence(programs.find(({ data }) => data.permanentProgram)?.data.permanentProgram)
  // The external id ties the new programme to the event taken from row 30, although it names 1 as
  // its own channel.
  const mosaicInfo = { isMosaicEvent: '1', sourceProgramExternalId: event.externalId }
  const zapper = assertPresence(rootStore().zapper)
  await zapper.init({ currentProgram: new Program({ ...event, linearAssetId: 1, mosaicInfo }) })
  expect(zapper.currentTvChannelId).toBe(channel.id)
})

it('records and removes a programme and a series', async () => {
  const { programs } = await loadRow(5, 2)
  // A programme that is already recorded is passed over, so the status checked below comes from
  // this test's own call.
  const program = assertPresence(programs.find(({ seriesId, record }) => seriesId && !record))
  await program.addRecord()
  expect(program.record?.data.status).toBe('SCHEDULED')
  await program.removeRecord('SINGLE')
  await program.addRecord(program.seriesId)
  // Recording the series leaves the programme's own record empty; the series record refers to the
  // programme it was started from.
  expect([program.record, program.seriesRecord?.data.epgId]).toEqual([undefined, program.id])
  await program.removeRecord('SERIES')
  // The recordings are requested again, so the removal has to hold after that too.
  await stores.recordRepository.getAllRecordList()
  expect([program.record, program.seriesRecord]).toEqual([undefined, undefined])
})
