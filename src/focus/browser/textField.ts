const NOT_TYPED_INTO = /^(button|checkbox|color|file|hidden|image|radio|range|reset|submit)$/

/** Where a keyboard writes text, so that its keys are no remote control's. */
export const isTextField = (element: Element | null): boolean => {
  if (element instanceof HTMLInputElement) return !NOT_TYPED_INTO.test(element.type)
  return element instanceof HTMLTextAreaElement || (element instanceof HTMLElement && element.isContentEditable)
}
