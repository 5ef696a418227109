import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { isLinkProtected } from '../navigation/isLinkProtected'
import { store } from '../stores/store'

/** What a PIN has unlocked ends when the viewer opens an unprotected page, or returns to one from a protected page. */
export const useResetAgeRestrictions = (link: string): void => {
  // Read while rendering, before a page screen records its page as the current one.
  const followsProtectedPage = useIsFocused() && isLinkProtected(store.currentPageLink)
  const isProtected = isLinkProtected(link)

  useEffect(() => {
    if (!isProtected) store.session.resetAgeRestriction()
  }, [isProtected])
  useEffect(() => {
    if (!isProtected && followsProtectedPage) store.session.resetAgeRestriction()
  }, [isProtected, followsProtectedPage])
}
