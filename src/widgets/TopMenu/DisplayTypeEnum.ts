import { DisplayType } from '@integration'

/** How a menu item is drawn: the operator's choices, and two for the fixed icons. */
export const DisplayTypeEnum = { ...DisplayType, icon: 'icon', iconWithBadge: 'iconWithBadge' } as const
