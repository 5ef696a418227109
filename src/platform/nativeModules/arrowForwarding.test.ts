/*
 * Checks that arrow forwarding stays off until the last suspension ends, and that wishes changed
 * meanwhile count from then on.
 */
import { expect, it } from 'vitest'
import { setArrowForwarding, suspendArrowForwarding } from './arrowForwarding'
import { keyRouting } from './keyRouting'

it('leaves the arrows to the focus while anyone has suspended forwarding, then gives them back to who wants them', () => {
  const readAxes = () => [keyRouting.isHorizontalForApp, keyRouting.isVerticalForApp]
  setArrowForwarding('vertical', true)
  const resumes = [suspendArrowForwarding(), suspendArrowForwarding()]
  setArrowForwarding('horizontal', true)
  expect(readAxes()).toEqual([false, false])
  setArrowForwarding('vertical', false)
  // One of two suspensions remains, so horizontal, though wanted, stays off.
  resumes[0]?.()
  expect(readAxes()).toEqual([false, false])
  resumes[1]?.()
  expect(readAxes()).toEqual([true, false])
})
