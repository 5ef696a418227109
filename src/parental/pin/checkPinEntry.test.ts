/*
 * Enters PINs against the demo service and reads how many requests reach it and what is counted.
 * The session store does the counting, so a lock-out set off by one entry already holds for the
 * next in the queue.
 */
import { afterEach, expect, it } from 'vitest'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { appStateStore } from '@/stores/appStateStore'
import { withDemoViewer } from '../../../integration/testing/demoViewer'
import { sessionStore } from '../sessionStore'
import { checkPinEntry } from './checkPinEntry'

const viewer = withDemoViewer()
afterEach(sessionStore.resetStore)

const enter = (code: string) => checkPinEntry({ code, pinType: 'access', onPinEntered: sessionStore.countPinEntry })
const countChecks = () => viewer.service.requests.filter(({ action }) => action === 'pin/validate').length

it.each([
  { answer: 'an error', isTerseAboutPins: false },
  { answer: '`false`', isTerseAboutPins: true },
])(
  'lets no more than three guesses through, however fast they come and however slow the service is, which refuses by $answer',
  async ({ isTerseAboutPins }) => {
    for (const household of viewer.service.state.households.values()) household.isTerseAboutPins = isTerseAboutPins
    viewer.service.addFault({ action: 'pin/validate', delayMs: 20 })
    const before = countChecks()
    // All five start at once but are checked in turn. The three wrong ones lock, so the fourth and
    // even the right PIN at the end are refused without a request.
    expect(await Promise.all(['0000', '1111', '2222', '3333', '1234'].map(enter))).toEqual(Array(5).fill(false))
    expect(countChecks() - before).toBe(3)
    expect(sessionStore.wrongPinBlock).toBe(true)
  },
)

it("counts no guess, and calls no PIN wrong, when the service hasn't answered", async () => {
  const restore = viewer.service.addFault({ action: 'pin/validate', status: 502 })
  // Four entries would be enough to lock if a missing answer counted as a wrong PIN.
  for (let guess = 0; guess < 4; guess++) expect(await enter('1234')).toBeUndefined()
  expect(sessionStore.wrongPinBlock).toBe(false)
  expect(errorStore.hasError(ErrorType.ActionCanNotBeCompleted)).toBe(true)
  restore()
  expect(await enter('1234')).toBe(true)
})

// One wrong PIN is counted beforehand. The right one clears it but gives no answer after standby;
// the wrong one makes it two and is still answered with false.
it.each([
  { pin: '1234', answer: undefined, attempts: 0 },
  { pin: '0000', answer: false, attempts: 2 },
])('counts $pin after standby, and opens nothing for whoever comes back', async ({ pin, answer, attempts }) => {
  sessionStore.countPinEntry(false)
  const entry = enter(pin)
  appStateStore.setAppState('background')
  appStateStore.setAppState('active')
  expect(await entry).toBe(answer)
  expect(sessionStore.wrongPinAttempts).toBe(attempts)
  expect(await enter('1234')).toBe(true)
})
