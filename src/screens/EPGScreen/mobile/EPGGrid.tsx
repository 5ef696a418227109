import { memo, useEffect } from 'react'
import { DragArea } from '../../../platform/gestures/DragArea'
import type { Theme } from '../../../ui/theme/Theme'
import { ChannelRows, gridStyles } from '../grid/ChannelRows'
import { EPGGridRow } from '../grid/EPGGridRow'
import { gridDrag, onProgramPress, stopFling } from './gridDrag'

export const EPGGrid = memo(({ theme }: { theme: Theme }) => {
  useEffect(() => () => void stopFling(), [])
  return (
    <DragArea testID="epgGrid" handlers={gridDrag} style={gridStyles.area}>
      <ChannelRows renderItem={channel => <EPGGridRow channel={channel} theme={theme} onPress={onProgramPress} />} />
    </DragArea>
  )
})
