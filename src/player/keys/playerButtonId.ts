import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'
import { FocusablePlayerButtonsIds } from '@/focus/knownFocusables'

export type PlayerButtonName = keyof typeof FocusablePlayerButtonsIds

export const playerButtonId = (name: PlayerButtonName): FocusableId => ({
  group: FocusableGroups.playerButtons,
  id: FocusablePlayerButtonsIds[name],
})
