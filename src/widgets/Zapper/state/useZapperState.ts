import { useEffect, useState } from 'react'
import { getZapperInitialState } from './getZapperInitialState'
import { ZapperState } from './ZapperState'

export const useZapperState = () => {
  const [state] = useState(() => new ZapperState(getZapperInitialState()))
  useEffect(() => {
    state.addReactions()
    return () => state.disposeReactions()
  }, [state])
  return { state }
}
