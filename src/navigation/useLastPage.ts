import { useState } from 'react'

/** A reboot, as after a sign-out or a language change, leaves no pages for a while: the last one stays. */
export const useLastPage = <Page>(found: Page | undefined): Page | undefined => {
  const [page, setPage] = useState(found)
  if (found && found !== page) setPage(found)
  return found ?? page
}
