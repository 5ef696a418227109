import { useCallback, useState } from 'react'

/** The top menu shows only while the highlight is in the first row. */
export const useTopMenuVisibility = () => {
  const [isMenuHidden, setIsMenuHidden] = useState(false)
  const onScroll = useCallback((row: number) => setIsMenuHidden(row !== 0), [])
  return { isMenuHidden, onScroll }
}
