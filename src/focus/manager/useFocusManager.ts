/*
 * Offers the focus manager's operations as one constant object. The hook holds no state and
 * subscribes to nothing, so a change of focus does not render its callers again; they read the
 * current records at the time of the call. Moving the focus is the one operation that also reaches
 * the focus registry, when the manager has no view for the id.
 */
import { logger } from '@/logging/logger'
import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import { FocusableGroups } from '../FocusableGroups'
import { type FocusableId, isFocusableIdValid } from '../focusableId'
import { focusRegistry } from '../focusRegistry'
import type { FocusDirection } from '../port/FocusPort'
import { focusManager } from './FocusManager'

/**
 * Lets two records match by element alone, whatever position inside it had the focus.
 */
const withoutIndex = ({ group, id }: FocusableId): FocusableId => ({ group, id })

/**
 * Copies the ids into an array, which is empty for an unknown group.
 */
const getFocusablesIdsOfGroup = (group: string): string[] => [
  ...(focusManager.findGroup(group)?.focusables.keys() ?? []),
]

const setNextFocus = ({ group, id }: FocusableId): boolean => {
  // Most buttons are in the focus registry instead.
  const isCompleted = focusManager.nextFocus({ group, id }) || focusRegistry.focusById({ group, id })
  // Logs failures too, so a request for an element in neither system shows up as `completed:
  // false`.
  logger.log(`> NextFocus({ ${group}, ${id} }) completed: ${isCompleted}`, { category: 'FOCUS' })
  return isCompleted
}

const operations = {
  setNextFocus,

  setNextFocusDirection(direction: FocusDirection, credentials: FocusableId, target: FocusableId): void {
    focusManager.setNextFocusDirection(direction, credentials, target)
  },

  // Reaches the elements registered at this moment. One that joins the group later needs another
  // call.
  setGroupNextFocusDirection(direction: FocusDirection, group: string, target: FocusableId): void {
    for (const id of getFocusablesIdsOfGroup(group))
      focusManager.setNextFocusDirection(direction, { group, id }, target)
  },

  getCurrentFocusedCredentials: (withIndex = true): FocusableId => focusManager.getCurrentFocusedCredentials(withIndex),

  // With the default element focused at index 3, the answer is true without the index and false
  // with it, since the index is then expected to be 0. An invalid default, such as the empty
  // record, gives false even when nothing is focused.
  isDefaultFocused(withIndex = false): boolean {
    const credentials = focusManager.getDefaultFocusableCredentials()
    const expected = withIndex ? { ...credentials, currentIndex: 0 } : withoutIndex(credentials)
    return (
      isFocusableIdValid(credentials) &&
      shallowObjectCompare(expected, focusManager.getCurrentFocusedCredentials(withIndex))
    )
  },

  isMenuFocused: (): boolean => focusManager.getCurrentFocusedCredentials().group === FocusableGroups.menu,

  // Uses the recorded default, which can be the menu's. The result is dropped, so a caller does
  // not learn whether the focus moved.
  setNextFocusToDefault(): void {
    setNextFocus(focusManager.getDefaultFocusableCredentials())
  },

  getDefaultFocusableCredentials(withIndex = false): FocusableId {
    const credentials = focusManager.getDefaultFocusableCredentials()
    return withIndex ? credentials : withoutIndex(credentials)
  },

  getAllFocusableGroups: (): string[] => focusManager.getAllFocusableGroups(),
  getFocusablesIdsOfGroup,
  resetHistory: (): void => focusManager.resetHistory(),
  setDefaultFocusable: (credentials: FocusableId): void => focusManager.setDefaultFocusable(credentials),

  isFocusableDefault: (credentials: FocusableId): boolean =>
    shallowObjectCompare(credentials, withoutIndex(focusManager.getDefaultFocusableCredentials())),
}

/**
 * Returns the same object each time, so it can stand in a dependency list without causing effects
 * to run.
 */
export const useFocusManager = () => operations
