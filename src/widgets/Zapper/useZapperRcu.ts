import { useEffect } from 'react'
import { rcu } from '@/focus/keys/rcu'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { useStableCallback } from '@/hooks/useStableCallback'
import { ZAPPER_LONG_PRESS_THROTTLE_TIMEOUT } from './constants'
import {
  handleZapperInfoPress,
  handleZapperPlayPausePress,
  handleZapperRecordPress,
  isProgramAvailableForPlayout,
  type ZapperCallbacks,
} from './state/pressHandlers'
import type { ZapperState } from './state/ZapperState'

export const useZapperRcu = ({ state, ...callbacks }: ZapperCallbacks & { state: ZapperState }): void => {
  const play = useStableCallback(() => {
    const { selectedChannel: channel, selectedProgram: program } = state
    if (isProgramAvailableForPlayout(program)) handleZapperPlayPausePress({ ...callbacks, channel, program })
  })
  const showInfo = useStableCallback(() =>
    handleZapperInfoPress(
      callbacks.handleZapperVisibilityOnRCUPress,
      callbacks.onZapperNavigation,
      state.selectedProgram,
    ),
  )
  const record = useStableCallback(() => handleZapperRecordPress(state.selectedProgram))

  useFocusHandleRCU(rcuKeys.RCU_DOWN_KEY, state.selectPreviousChannel)
  useFocusHandleRCU(rcuKeys.RCU_UP_KEY, state.selectNextChannel)
  useFocusHandleRCU(rcuKeys.RCU_RIGHT_KEY, state.selectNextProgram)
  useFocusHandleRCU(rcuKeys.RCU_LEFT_KEY, state.selectPreviousProgram)
  useFocusHandleRCU(rcuKeys.RCU_PLAY_PAUSE_KEY, play)
  useFocusHandleRCU(rcuKeys.RCU_INFO_KEY, showInfo)
  useFocusHandleRCU(rcuKeys.RCU_RECORD, record)

  useEffect(() => {
    rcu.setKeyEventThrottle(ZAPPER_LONG_PRESS_THROTTLE_TIMEOUT)
    return rcu.resetToDefaultEventThrottle
  }, [])
}
