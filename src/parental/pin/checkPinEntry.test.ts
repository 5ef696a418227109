import { afterEach, expect, it } from 'vitest'
import { withDemoViewer } from '../../../integration/testing/demoViewer'
import { sessionStore } from '../sessionStore'
import { checkPinEntry } from './checkPinEntry'

const viewer = withDemoViewer()
afterEach(sessionStore.resetStore)

const enter = (code: string) => checkPinEntry({ code, pinType: 'access', onPinEntered: sessionStore.countPinEntry })
const countChecks = () => viewer.service.requests.filter(({ action }) => action === 'pin/validate').length

it('lets no more than three guesses through, however fast they come and however slow the service is', async () => {
  viewer.service.addFault({ action: 'pin/validate', delayMs: 20 })
  const before = countChecks()
  expect(await Promise.all(['0000', '1111', '2222', '3333', '1234'].map(enter))).toEqual(Array(5).fill(false))
  expect(countChecks() - before).toBe(3)
  expect(sessionStore.wrongPinBlock).toBe(true)
})
