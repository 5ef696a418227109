import type { ReactNode } from 'react'
import type { IconName } from '@/ui/icons/icons'

export interface ErrorModalProps {
  title?: string | undefined
  message?: string | undefined
  /** Runs for the back button and the close cross. */
  onBack?: (() => void) | undefined
  /** Phones and tablets only: runs for the system's Back, which otherwise does nothing. */
  onRequestClose?: (() => void) | undefined
  showIcon?: boolean | undefined
  /** Defaults to "error". */
  errorIcon?: IconName | undefined
  /** Television only, and only together with `errorIcon`. */
  iconTintColor?: string | undefined
  /** Defaults to true. */
  showBackButton?: boolean | undefined
  /** Phones and tablets only. Defaults to true. */
  showCross?: boolean | undefined
  /** Rendered after the back button. */
  buttons?: ReactNode
  errorCode?: string | number | undefined
}
