import { memo, useEffect } from 'react'
import { useActiveTabPress } from '@/navigation/activeTabPress'
import { DragArea } from '@/platform/gestures/DragArea'
import type { Theme } from '@/ui/theme/Theme'
import { ChannelRows, gridStyles } from '../grid/ChannelRows'
import { EPGGridRow } from '../grid/EPGGridRow'
import { goToStart, gridDrag, onProgramPress, stopFling } from './gridDrag'

export const EPGGrid = memo(({ theme }: { theme: Theme }) => {
  useEffect(() => () => void stopFling(), [])
  useActiveTabPress(goToStart)
  return (
    <DragArea testID="epgGrid" handlers={gridDrag} style={gridStyles.area}>
      <ChannelRows renderItem={channel => <EPGGridRow channel={channel} theme={theme} onPress={onProgramPress} />} />
    </DragArea>
  )
})
