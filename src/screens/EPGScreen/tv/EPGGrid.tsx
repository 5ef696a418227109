import { memo } from 'react'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'
import { ChannelRows, gridStyles } from '../grid/ChannelRows'
import { EPGGridRow } from '../grid/EPGGridRow'

export const EPGGrid = memo(({ theme }: { theme: Theme }) => (
  <FastView testID="epgGrid" style={gridStyles.area}>
    <ChannelRows renderItem={channel => <EPGGridRow channel={channel} theme={theme} />} />
  </FastView>
))
