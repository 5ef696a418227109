import type { RailStoreV2 } from '@integration'
import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { getRails, isValidRail } from './pageRails'

export const replaceRailAtIndex = <Rail>(rails: readonly Rail[], rail: Rail, index: number): Rail[] =>
  rails.map((other, position) => (position === index ? rail : other))

/** The page's rails. The array is renewed whenever one of them starts or ends a load, or gains or loses its cards. */
export const useStore = (link: string): readonly RailStoreV2[] => {
  const [pageRails] = useState(() => getRails(link))
  const [rails, setRails] = useState(pageRails)

  useEffect(() => {
    const disposers = pageRails.map((rail, index) =>
      reaction(
        () => `${rail.isReady} ${isValidRail(rail)}`,
        () => setRails(current => replaceRailAtIndex(current, rail, index)),
      ),
    )
    return () => {
      for (const dispose of disposers) dispose()
    }
  }, [pageRails])

  return rails
}
