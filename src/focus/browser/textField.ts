const NOT_TYPED_INTO = /^(button|checkbox|color|file|hidden|image|radio|range|reset|submit)$/

/** Whether the element takes typed text; its keys then don't act as remote-control keys. */
export const isTextField = (element: Element | null): boolean => {
  if (element instanceof HTMLInputElement) return !NOT_TYPED_INTO.test(element.type)
  return element instanceof HTMLTextAreaElement || (element instanceof HTMLElement && element.isContentEditable)
}
