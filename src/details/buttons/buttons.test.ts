import { assertPresence, Linear, Movie, Program, stores } from '@integration'
import { runInAction } from 'mobx'
import { describe, expect, it, vi } from 'vitest'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { navigationServices } from '@/navigation/navigationServices'
import { playerStore } from '@/player/PlayerStore'
import { getRecordingMethod, refuseRecording } from '@/programmes/getRecordingMethod'
import { RecordButtonType, RecordingState } from '@/programmes/recordingRules'
import { episode, film, programme, series } from '../../../integration/testing/demoTitles'
import { signIn, startTestApplication } from '../../../integration/testing/testApplication'
import { detailsStore } from '../detailsStore'
import { getExpectedContent } from '../entry/expectedContent'
import { answerQuestion } from '../testing/answerQuestion'
import { withDetails } from '../testing/withDetails'
import type { DetailsButtons } from './DetailsButton'

// What is live differs by the hour. Hoisted, because the catalogue is built on import.
vi.hoisted(() => vi.setSystemTime(new Date(2026, 2, 11, 15, 10)))

const { demo, open } = withDetails()

/** A disabled button stands in parentheses. */
const titles = () =>
  Object.values(detailsStore.buttonsData ?? {})
    .filter(Boolean)
    .map(({ title, disabled }) => (disabled ? `(${title})` : title))

const button = (name: `${DetailsButtons}`) => assertPresence(detailsStore.buttonsData?.[name])
const choice = (name: `${DetailsButtons}`, index: number) => {
  const group = button(name)
  return assertPresence('children' in group ? group.children?.[index] : undefined)
}

const loaded = <Asset>(Class: new (...args: never[]) => Asset): Asset => {
  if (!(detailsStore.asset instanceof Class)) throw new Error(`Expected a ${Class.name}`)
  return detailsStore.asset
}

const passMoment = () => vi.setSystemTime(Date.now() + 2000)

const signInAs = async (account: string) => {
  await startTestApplication(demo.service.url)
  await signIn(account)
}

describe('which buttons there are', () => {
  it.each([
    { kind: 'a free film', title: film('Below the Ice'), expected: ['Watch'] },
    { kind: 'a rented, half-watched film', title: film('The Floor Below'), expected: ['Resume', 'From the beginning'] },
    { kind: 'an expired rental', title: film('“Goodbye,”'), expected: [expect.stringMatching(/^Rent \d.*€$/)] },
    { kind: 'a film with two offers', title: film('The Glass Harbour'), expected: ['Rent'] },
    { kind: 'a pending payment', title: film('Meridian'), expected: ['(Rent 3.99€)'] },
    { kind: "a provider's film", title: film('The Unfinished Atlas'), expected: ['Watch'] },
    { kind: 'a series', title: series('Station Kepra'), expected: ['Watch S1:E1'] },
    {
      kind: 'a half-watched episode',
      title: episode('The Other Suitcase'),
      expected: ['Resume S1:E2', 'From the beginning', 'Episodes'],
    },
    { kind: 'a past programme', title: programme('past'), expected: ['Watch', 'Record'] },
    { kind: 'a live programme', title: programme('live'), expected: ['Watch live', 'From the beginning', 'Record'] },
    { kind: 'a future episode', title: programme('future', { isEpisode: true }), expected: ['Record', 'Episodes'] },
    { kind: 'a past mosaic', title: programme('past', { isMosaic: true }), expected: ['Episodes'] },
  ])('for $kind, whose room the screen has kept free', async ({ title, expected }) => {
    await open(title)
    expect(titles()).toEqual(expected)
    expect(getExpectedContent(detailsStore.initialAsset).buttonCount).toBe(expected.length)
  })

  it.each([
    { percent: 0, expected: ['Watch'] },
    { percent: 98, expected: ['Resume', 'From the beginning'] },
    { percent: 99, expected: ['Watch', 'From the beginning'] },
    { percent: 100, expected: ['Watch'] },
  ])('at $percent % watched', async ({ percent, expected }) => {
    await open(film('Below the Ice'))
    loaded(Movie).bookmark = { position: percent, duration: 100 }
    expect(titles()).toEqual(expected)
  })

  it.each(['player', 'npvr'])('offers no list of episodes in the context %s', async context => {
    await open(episode('Low Water'), context)
    expect(titles()).toEqual(['Watch S1:E1'])
  })

  it.each([
    { context: 'epg', expected: ['(Watch)', '(Record)'] },
    { context: 'collection', expected: ['(Watch)', 'Record'] },
  ])('for a programme of eight days ago, opened from $context', async ({ context, expected }) => {
    await open(programme('past'), context)
    const program = loaded(Program)
    program.data = { ...program.data, startDate: Date.now() - 8 * 86_400_000 }
    expect(titles()).toEqual(expected)
  })

  it('can be watched again as long as there is catch-up or a recording', async () => {
    await open(programme('past'))
    const program = loaded(Program)
    const texts = () => [...titles(), Boolean(detailsStore.metadata?.available?.text)]
    expect(texts()).toEqual(['Watch', 'Record', true])
    program.data = { ...program.data, enableCatchUp: false, endDate: Date.now() - 20 * 60_000 }
    expect(texts()).toEqual(['(Watch)', 'Record', false])
    await button('record').onPress?.()
    expect(texts()).toEqual(['Watch', 'Delete recording', true])
    runInAction(() => stores.recordRepository.records.clear())
    expect(texts()).toEqual(['(Watch)', 'Record', false])
  })

  it('follows what another device has rented and watched meanwhile', async () => {
    await open(film('“Goodbye,”'))
    const { id, mediaFileId } = loaded(Movie)
    const user = assertPresence([...demo.service.state.users.values()].find(({ username }) => username === 'alex'))
    const start = Date.now()
    const now = start / 1000
    user.household?.entitlements.push({
      ...{ id: 1, productType: 'ppv', productId: '1', mediaId: id, mediaFileId },
      ...{ purchaseDate: now, endDate: now + 86_400, isRenewable: false },
    })
    user.bookmarks.set(`media:${id}`, {
      ...{ id, kind: 'media', position: 600, duration: 6000, finishedWatching: false, watchedDate: now },
    })
    expect(titles()).toEqual([expect.stringMatching(/^Rent/)])
    vi.setSystemTime(start + 4 * 60_000)
    try {
      detailsStore.look()
      await vi.waitFor(() => expect(titles()).toEqual(['Resume', 'From the beginning']))
    } finally {
      vi.setSystemTime(start)
    }
  })

  it('offers only the way back on a device that may not purchase', async () => {
    await open(film('“Goodbye,”'))
    runInAction(() => Object.assign(stores.transactionStore, { isPurchaseAllowed: false }))
    expect(titles()).toEqual(['Back'])
  })
})

describe('what they do', () => {
  it('plays the channel of a live programme, and the programme itself from its beginning', async () => {
    await open(programme('live'))
    button('watch').onPress?.()
    expect(playerStore.pendingAsset).toBeInstanceOf(Linear)
    expect([navigationServices.getCurrentScreen(), detailsStore.asset]).toEqual(['PlayerScreen', undefined])

    await open(programme('live'))
    button('startOver').onPress?.()
    expect(playerStore.pendingAsset).toBeInstanceOf(Program)
    expect(navigationServices.getCurrentRoute()?.params).toEqual({ startPosition: { type: 'BEGINNING' } })
  })

  it('asks for the PIN with the chosen rent option', async () => {
    await open(film('The Glass Harbour'))
    expect(choice('rent', 1).title).toMatch(/^\d.*€ for 7 days$/)
    choice('rent', 1).onPress?.()
    expect(navigationServices.getCurrentRoute()).toMatchObject({
      name: 'PurchasePinScreen',
      params: { rentOptionIndex: 1 },
    })
  })

  it('offers no rental without its price, and promises no period that it does not know', async () => {
    await open(film('The Glass Harbour'))
    const { rents } = loaded(Movie)
    const spoil = (index: number, fields: object) =>
      runInAction(() => Object.assign(assertPresence(rents[index]), { data: { ...rents[index]?.data, ...fields } }))
    spoil(0, { price: {} })
    spoil(1, { viewLifeCycle: undefined })
    expect(choice('rent', 0).title).toMatch(/^\d.*€$/)
    choice('rent', 0).onPress?.()
    expect(navigationServices.getCurrentRoute()?.params).toEqual({ rentOptionIndex: 1 })
    spoil(1, { price: {} })
    expect(titles()).toEqual(['(Rent)'])
  })

  it.each([film('Blue Hour Quartet'), series('Station Kepra'), programme('live')])(
    'opens the package of an unpurchased $type',
    async title => {
      await signInAs('declined')
      await open(title)
      expect(titles()).toEqual(['See the plan'])
      button('purchase').onPress?.()
      expect(navigationServices.getCurrentRoute()).toMatchObject({
        name: 'PurchaseScreen',
        params: { packageID: expect.any(Number) },
      })
    },
  )

  it('offers the choice between episode and series, and cancels a lone recording without one', async () => {
    await signInAs('declined')
    await open(programme('future', { isEpisode: true }))
    expect(button('record')).toMatchObject({ title: 'Record', shouldShowChildren: true })
    await choice('record', 0).onPress?.()
    expect(button('record')).toMatchObject({ title: 'Don’t record episode', shouldShowChildren: false })
    // The second of two quick presses changes nothing.
    await button('record').onPress?.()
    expect(button('record').title).toBe('Don’t record episode')
    passMoment()
    await button('record').onPress?.()
    expect(button('record').title).toBe('Record')

    await choice('record', 1).onPress?.()
    expect(choice('record', 1).title).toBe('Don’t record series')
    passMoment()
    await Promise.all([choice('record', 1).onPress?.(), answerQuestion(true)])
    expect([choice('record', 1).title, errorStore.hasError(ErrorType.RecordingError)]).toEqual(['Record series', false])
  })

  it('cancels a series from the page of an episode that is still to be recorded', async () => {
    const title = programme('future', { isEpisode: true })
    await open(title)
    await choice('record', 1).onPress?.()
    await stores.recordRepository.loadRecords()
    await open(title, 'npvr')
    expect(choice('record', 1).title).toBe('Don’t record series')
    passMoment()
    await Promise.all([choice('record', 1).onPress?.(), answerQuestion(true)])
    expect(choice('record', 1).title).toBe('Record series')
  })

  it.each([
    { recordable: true, message: '' },
    { recordable: false, message: 'This programme can’t be recorded.' },
  ])('the record key says "$message" where recordable is $recordable', async ({ recordable, message }) => {
    await open(programme('future'))
    const program = new Program({ ...loaded(Program).data, recordable })
    expect([refuseRecording(program), errorStore.errorMessage]).toEqual([!recordable, message])
  })

  it('does not record a programme in place of a series that it has not', async () => {
    await open(programme('future'))
    await getRecordingMethod(loaded(Program), RecordButtonType.series, RecordingState.notRecorded)()
    expect([errorStore.hasError(ErrorType.RecordingError), loaded(Program).record]).toEqual([true, undefined])
  })
})
