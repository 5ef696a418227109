import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useStableCallback } from '@/hooks/useStableCallback'
import { dip } from '@/platform/device'
import { addAlpha } from '@/ui/colors'
import { getZapperTheme } from '@/ui/theme/screenThemes'
import { ZAPPER_PROGRAM_HEIGHT } from './constants'
import { handleZapperProgramPress, type ZapperCallbacks } from './state/pressHandlers'
import { useZapperState } from './state/useZapperState'
import { useZapperRcu } from './useZapperRcu'

export const useZapper = (callbacks: ZapperCallbacks) => {
  const { state } = useZapperState()
  const [theme] = useState(getZapperTheme)
  useZapperRcu({ state, ...callbacks })

  const onPress = useStableCallback(() =>
    handleZapperProgramPress({ ...callbacks, channel: state.selectedChannel, program: state.selectedProgram }),
  )
  const verticalStripeStyle = useMemo(
    () => [styles.stripe, { backgroundColor: addAlpha(theme.backgroundColor, 0.9) }],
    [theme],
  )

  return { state, onPress, verticalStripeStyle, theme }
}

const styles = StyleSheet.create({
  stripe: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: ZAPPER_PROGRAM_HEIGHT,
    paddingLeft: dip(30),
    borderRadius: dip(10),
  },
})
