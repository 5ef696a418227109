export interface FocusWrapperOptions {
  /** When the screen closes, the one below takes its focus back. */
  isModal?: boolean
  /** Replaces the default handling; returning true consumes the press. */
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
