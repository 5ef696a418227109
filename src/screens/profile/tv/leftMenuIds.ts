import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'

/** An entry is named by its title, or by its number where the title is missing or already taken. */
export const getLeftMenuIds = (entries: readonly { id: number; name: string | undefined }[]): FocusableId[] =>
  entries.map(({ id, name }, index) => ({
    group: FocusableGroups.profileLeftMenuItem,
    id: name && entries.findIndex(other => other.name === name) === index ? name : `#${id}`,
  }))
