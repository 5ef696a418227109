import { useEffect } from 'react'
import { callbackManager } from './callbackManager'

interface ConfirmBinding {
  id: string
  onConfirm: () => unknown
}

interface BackBinding {
  id: string
  onBack: () => unknown
}

/** Binds a dialog's callback ids while the view is mounted. Unmounting frees the ids, whoever holds them by then. */
export const useBackAndConfirm = (confirm: ConfirmBinding, back?: BackBinding): void =>
  useEffect(() => {
    const entries = [{ id: confirm.id, cb: confirm.onConfirm }, ...(back ? [{ id: back.id, cb: back.onBack }] : [])]
    callbackManager.subscribe(entries)
    return () => callbackManager.unsubscribe(entries.map(({ id }) => id))
  }, [confirm, back])
