/** The name of an element that can hold the remote control's focus. */
export interface FocusableId {
  group: string
  id: string
  /** The focused item inside a list-like view. */
  currentIndex?: number | undefined
}

export const isFocusableIdValid = (focusableId: FocusableId | undefined): focusableId is FocusableId =>
  Boolean(focusableId?.group && focusableId.id)

export const getFormattedFocusableIdString = (focusableId: FocusableId | undefined): string =>
  `{group: ${focusableId?.group}, id: ${focusableId?.id}}`
