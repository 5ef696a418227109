import { vi } from 'vitest'
import { callbackManager } from '@/navigation/callbackManager'
import type { DialogPopupParams } from '@/navigation/DialogPopupParams'
import { navigationServices } from '@/navigation/navigationServices'

/** Waits for the question, presses one of its buttons, and gives what it said. */
export const answerQuestion = async (isConfirmed: boolean): Promise<DialogPopupParams> => {
  const question = await vi.waitFor(() => {
    const route = navigationServices.getCurrentRoute()
    if (route?.name !== 'DialogPopup') throw new Error(`There is no question over ${route?.name}`)
    return route.params as DialogPopupParams
  })
  const button = question.buttons[isConfirmed ? 1 : 0]
  if (button) callbackManager.propagate(button.callbackId)
  return question
}
