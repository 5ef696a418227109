import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import type { RailStoreV2 } from '../../../../integration'
import { useAppStateChange } from '../../../stores/useAppStateChange'
import { getIsRailsReady, initRails } from './pageRails'

/** Loads the rails while their page is in front. Once all have answered, the page stays ready through later reloads. */
export const useInitRails = (rails: readonly RailStoreV2[]): { isRailsReady: boolean } => {
  const isFocused = useIsFocused()
  const [isAppActive, setIsAppActive] = useState(true)
  useAppStateChange({ onActive: () => setIsAppActive(true), onBackground: () => setIsAppActive(false) })

  useEffect(() => {
    if (isFocused && isAppActive) initRails(rails)
  }, [isFocused, isAppActive, rails])

  const [isRailsReady, setIsRailsReady] = useState(() => getIsRailsReady(rails))
  useEffect(() => {
    if (getIsRailsReady(rails)) setIsRailsReady(true)
  }, [rails])

  return { isRailsReady }
}
