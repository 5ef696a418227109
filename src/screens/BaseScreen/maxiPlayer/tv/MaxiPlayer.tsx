import { memo } from 'react'
import type { FocusableId } from '@/focus/focusableId'
import { MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { MaxiPlayerTV, type MaxiPlayerTVProps } from './MaxiPlayerTV'

interface PageWiring {
  /** One of the buttons has got the focus. */
  onFocusFullScreen?: (() => void) | undefined
  maxiFocusManager: {
    onFirstRequestedFocus: (focusableId: FocusableId) => void
    topRail: FocusableId | undefined
  }
}

export const useBaseScreenMaxiPlayer = ({ onFocusFullScreen, maxiFocusManager }: PageWiring) => {
  const { onFirstRequestedFocus, topRail } = maxiFocusManager
  return { nextFocusDown: topRail, onFocus: onFocusFullScreen, setFocusableId: onFirstRequestedFocus }
}

type MaxiPlayerProps = PageWiring &
  Omit<MaxiPlayerTVProps, 'nextFocusUp' | 'nextFocusDown' | 'onFocus' | 'setFocusableId'>

/** The texts and buttons over the live channel at the top of a page. The video itself lies behind the page. */
export const MaxiPlayer = memo(({ onFocusFullScreen, maxiFocusManager, ...props }: MaxiPlayerProps) => (
  <MaxiPlayerTV
    {...props}
    {...useBaseScreenMaxiPlayer({ onFocusFullScreen, maxiFocusManager })}
    nextFocusUp={MENU_FOCUSABLE_CREDENTIALS}
  />
))
