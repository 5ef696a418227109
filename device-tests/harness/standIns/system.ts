import type { ComponentType } from 'react'

/** What the application has told the operating system, and what that did in return. */
export const system = {
  rootView: undefined as ComponentType | undefined,
  /** Apple TV hands Back to the application only while this is set. */
  isMenuKeyEnabled: false,
  /** Back has led to the system's home screen. */
  hasLeftApplication: false,
}
