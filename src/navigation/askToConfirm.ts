import { COLORS } from '@/ui/colors'
import { callbackManager } from './callbackManager'
import { navigationServices } from './navigationServices'
import { Screens } from './Screens'

const CONFIRM = 'confirmQuestion'
const DECLINE = 'declineQuestion'

interface Question {
  title: string | undefined
  body: string | undefined
  confirm: string | undefined
  decline: string | undefined
}

/** Asks before something that can't be undone. Resolves once the dialog has closed; any other way out of it means no. */
export const askToConfirm = ({ title, body, confirm, decline }: Question): Promise<boolean> =>
  new Promise(resolve => {
    let reply: boolean | undefined
    const stopListening = navigationServices.onScreenChange(screen => {
      if (screen === Screens.DialogPopup) return
      stopListening?.()
      callbackManager.unsubscribe([CONFIRM, DECLINE])
      resolve(reply === true)
    })
    const answer = (isConfirmed: boolean) => () => {
      // A second press would also close the page below.
      if (reply !== undefined) return
      reply = isConfirmed
      navigationServices.goBack()
    }
    callbackManager.subscribe([
      { id: CONFIRM, cb: answer(true) },
      { id: DECLINE, cb: answer(false) },
    ])
    navigationServices.navigate(Screens.DialogPopup, {
      title,
      body,
      buttons: [
        { id: DECLINE, title: decline, callbackId: DECLINE, requestFocus: true },
        { id: CONFIRM, title: confirm, callbackId: CONFIRM, color: COLORS.dangerColor, titleColor: COLORS.grayscale6 },
      ],
    })
  })
