import { callbackManager } from '@/navigation/callbackManager'
import { DialogCallbackId } from '@/navigation/DialogCallbackId'
import { navigationServices } from '@/navigation/navigationServices'

/** Hands the id to the dialog's opener, or goes back when nobody has subscribed to it. */
export const propagateOrGoBack = (callbackId: string): void =>
  callbackManager.hasCallback(callbackId) ? callbackManager.propagate(callbackId) : navigationServices.goBack()

export const closeDialog = (): void => propagateOrGoBack(DialogCallbackId.goBack)
