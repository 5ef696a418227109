import { Program, stores } from '@integration'
import { describe, expect, it, vi } from 'vitest'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { programme } from '../../../integration/testing/demoTitles'
import { signIn, startTestApplication } from '../../../integration/testing/testApplication'
import { detailsStore } from '../detailsStore'
import { answerQuestion } from '../testing/answerQuestion'
import { withDetails } from '../testing/withDetails'

// What is live differs by the hour. Hoisted, because the catalogue is built on import.
vi.hoisted(() => vi.setSystemTime(new Date(2026, 2, 11, 15, 10)))

const { demo, open } = withDetails()

const getProgram = () => {
  if (!(detailsStore.asset instanceof Program)) throw new Error('Expected a programme')
  return detailsStore.asset
}
const getButton = () => detailsStore.buttonsData?.record
/** The series' part of the choice. */
const getSeriesChoice = () => {
  const button = getButton()
  return button && 'children' in button ? button.children?.[1] : undefined
}
const sentChanges = () =>
  demo.service.requests.map(({ action }) => action).filter(action => /recording\/(cancel|delete)/.test(action))

const signInAs = async (account: string) => {
  await startTestApplication(demo.service.url)
  await signIn(account)
}

describe('a recording that was planned', () => {
  const { deleteRecording, stopRecording } = {
    deleteRecording: { title: 'Delete recording', question: 'Delete this recording?' },
    stopRecording: { title: 'Stop recording', question: 'Stop this recording?' },
  }

  it.each([
    { when: 'while it runs', time: 'startDate', ...stopRecording, sent: 'recording/cancel' },
    { when: 'after its end', time: 'endDate', ...deleteRecording, sent: 'recording/delete' },
  ] as const)('goes $when only after a question', async ({ time, title, question, sent }) => {
    const start = Date.now()
    await signInAs('declined')
    await open(programme('future'))
    await getButton()?.onPress?.()
    expect(getButton()?.title).toBe('Don’t record')

    // The list with its status isn't loaded again.
    vi.setSystemTime(getProgram().data[time] + 60_000)
    try {
      await detailsStore.reload()
      expect(getButton()).toMatchObject({ title, isRemoval: true })
      for (const isConfirmed of [false, true]) {
        const press = getButton()?.onPress?.()
        expect(await answerQuestion(isConfirmed)).toMatchObject({
          title: question,
          body: expect.stringContaining(getProgram().data.title ?? '?'),
        })
        await press
        expect([sentChanges(), getProgram().record !== undefined]).toEqual([isConfirmed ? [sent] : [], !isConfirmed])
      }
    } finally {
      vi.setSystemTime(start)
    }
  })
})

describe('a series', () => {
  it.each([
    { episode: 'live', body: 'is being recorded right now will be deleted' },
    { episode: 'future', body: 'Those you have stay' },
  ] as const)('with a $episode episode says what will be lost before it stops', async ({ episode, body }) => {
    await signInAs('declined')
    await open(programme(episode, { isEpisode: true }))
    const { seriesId } = getProgram()
    await getProgram().addRecord(seriesId)
    expect(getSeriesChoice()?.title).toBe('Don’t record series')
    const press = getSeriesChoice()?.onPress?.()
    expect(await answerQuestion(true)).toMatchObject({ body: expect.stringContaining(body) })
    await press
    expect(stores.recordRepository.getSeriesRecord(seriesId)).toBeUndefined()
  })

  it('lets go of a single episode right after it was ordered, and takes it in again', async () => {
    await signInAs('declined')
    await open(programme('future', { isEpisode: true }))
    await getProgram().addRecord(getProgram().seriesId)
    await vi.waitFor(() => expect(getButton()?.title).toBe('Don’t record'))
    await getProgram().removeRecord('SINGLE')
    const button = getButton()
    expect(button?.title).toBe('Change recording')
    const choices = button && 'children' in button ? button.children : []
    expect(choices?.map(({ title }) => title)).toEqual(['Record episode', 'Don’t record series'])
    await getProgram().addRecord()
    expect([getProgram().record, getProgram().seriesRecord]).toEqual([expect.anything(), expect.anything()])
  })

  it('stays when the service doesn’t say what would be lost', async () => {
    await signInAs('declined')
    await open(programme('future', { isEpisode: true }))
    await getProgram().addRecord(getProgram().seriesId)
    demo.service.addFault({ action: 'recording/list', code: '4711' })
    await getSeriesChoice()?.onPress?.()
    expect(getProgram().seriesRecord).toBeDefined()
    expect(errorStore.getError(ErrorType.RecordingError)?.errorTitle).toMatch(/couldn’t be changed/)
  })
})

it('tells the viewer of a full recorder what helps', async () => {
  await signInAs('hoarder')
  await open(programme('future'))
  await getButton()?.onPress?.()
  expect([errorStore.errorMessage, getButton()?.title]).toEqual([
    'There’s no room for this recording. Delete others, then try again.',
    'Record',
  ])
})
