import { isTV } from '@/platform/device'
import { DTButtonMobile, type DTButtonMobileProps } from './DTButtonMobile'
import { DTButtonTV, type DTButtonTVProps } from './DTButtonTV'

export type DTButtonProps = Omit<DTButtonMobileProps, 'initialFocus' | 'iconRight' | 'onLayout'> &
  Pick<DTButtonTVProps, 'focusGroup' | 'focusId' | 'requestFocus' | 'onFocus' | 'focusedChildren'>

const DTButtonForMobile = ({
  focusGroup,
  focusId,
  requestFocus,
  onFocus,
  focusedChildren,
  ...props
}: DTButtonProps) => <DTButtonMobile {...props} initialFocus={requestFocus} />

/** The button of every tool, on every device. The first of a tool requests the focus. */
export const DTButton = isTV ? DTButtonTV : DTButtonForMobile
