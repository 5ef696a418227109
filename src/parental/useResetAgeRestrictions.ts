import { useEffect } from 'react'
import { isLinkProtected } from '../navigation/isLinkProtected'
import { store } from '../stores/store'

/** An unprotected page opens with the household's own age limit. */
export const useResetAgeRestrictions = (link: string): void => {
  const isProtected = isLinkProtected(link)
  useEffect(() => {
    if (!isProtected) store.session.resetAgeRestriction()
  }, [isProtected])
}
