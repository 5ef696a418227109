/*
 * Edits the root category id as text and applies it by writing it to the cache and restarting. The
 * text is parsed as a decimal number only when the button is pressed.
 */
import { DebugMenuStore, FAKE_TTL, LS_ROOT_CATEGORY_ID } from '@integration'
import { useState } from 'react'
import { cacheService } from '@/platform/cacheService'
import { restartApp } from '@/platform/restart/restartApp'
import { DTButton } from '../frame/DTButton'
import { DTLabel } from '../frame/DTLabel'
import { DTTextInput } from '../frame/DTTextInput'

/** Takes effect at the next start. Works even if the integration layer hasn't started. */
export const setDraftTree = (rootCategoryId: number) => {
  // The write has to come before the restart, which would otherwise begin without the new id.
  cacheService.setItem(LS_ROOT_CATEGORY_ID, rootCategoryId, FAKE_TTL)
  restartApp()
}

export const DTDraftTree = () => {
  // Starts with the id in use, so 42 becomes '42', or with an empty field if there is none.
  const [text, setText] = useState(() => String(DebugMenuStore.rootCategoryId ?? ''))
  return (
    <>
      <DTLabel>Enter Draft Tree:</DTLabel>
      <DTTextInput value={text} onChangeText={setText} keyboardType="numeric" autoFocus />
      <DTButton
        title="Select & reload"
        focusId="buttonSelectTree"
        onPress={() => setDraftTree(Number.parseInt(text, 10))}
      />
    </>
  )
}
