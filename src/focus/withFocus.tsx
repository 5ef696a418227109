import type { ComponentType } from 'react'

export interface FocusWrapperOptions {
  /** When the screen closes, the one below takes its focus back. */
  isModal?: boolean
  /** Takes the place of the whole default handling; true consumes the press. */
  customBackHandler?: () => boolean
  /** Once the screen has had its first focus, back presses are left to others. */
  disableDefaultBackHandler?: boolean
  extendPreDefaultBackHandler?: () => void
  extendPostDefaultBackHandler?: {
    preResetHistory?: () => void
    postResetHistory?: () => void
    preResetFocus?: () => void
    postResetFocus?: () => void
  }
}

/** Joins a screen to the focus system: it starts from its default element at every visit. */
export const withFocus = <Props extends object>(
  Screen: ComponentType<Props>,
  _screenName: string,
  _options: FocusWrapperOptions = {},
): ComponentType<Props> => Screen

/** The same, and coming back the viewer finds the focus where it was. */
export const withFocusHistory = <Props extends object>(
  Screen: ComponentType<Props>,
  _screenName: string,
  _options: FocusWrapperOptions = {},
): ComponentType<Props> => Screen
