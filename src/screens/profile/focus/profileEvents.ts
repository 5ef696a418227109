import type { FocusableId } from '@/focus/focusableId'
import { createEventEmitter } from '@/utils/createEventEmitter'
import { type PopupTypesEnum, ProfileEventsEnum } from '../profileEnums'

export interface ProfileEvent {
  key: ProfileEventsEnum
  /** With the two FOUND_DEFAULT events. */
  focusableId?: FocusableId | undefined
  /** With POPUP_CLOSED. */
  popupType?: PopupTypesEnum | undefined
}

interface ProfileSubscription {
  profileEventKeyEnum: ProfileEventsEnum
  eventHandler: (event: ProfileEvent) => void
}

const emitter = createEventEmitter<ProfileEventsEnum, ProfileEvent>()

/** Returns the function that removes the listener. */
export const addProfileEventListener = ({ profileEventKeyEnum, eventHandler }: ProfileSubscription): (() => void) =>
  emitter.addEventListener(profileEventKeyEnum, eventHandler)

export const removeProfileEventListener = ({ profileEventKeyEnum, eventHandler }: ProfileSubscription): void =>
  emitter.removeEventListener(profileEventKeyEnum, eventHandler)

/** Events aren't stored: a listener that is added later misses them. */
export const fireProfileEvent = (event: ProfileEvent): void => emitter.fireEventWithPayload(event)

/** Tells the left menu where its right key leads. */
export const announceSectionDefault = (focusableId: FocusableId): void =>
  fireProfileEvent({ key: ProfileEventsEnum.SECTION_BUTTON_FOUND_DEFAULT, focusableId })

export const requestLeftMenuFocus = (): void => fireProfileEvent({ key: ProfileEventsEnum.REQUEST_LEFT_MENU_FOCUS })

export const requestTopMenuFocus = (): void => fireProfileEvent({ key: ProfileEventsEnum.REQUEST_TOP_MENU_FOCUS })
