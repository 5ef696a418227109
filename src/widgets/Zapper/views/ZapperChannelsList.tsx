import { observer } from 'mobx-react-lite'
import { appStore } from '../../../../integration'
import { ZAPPER_CHANNELS_BEFORE_SELECTED } from '../constants'
import { countChannelsBefore, getVisibleChannels } from './getVisibleChannels'
import { ZapperChannelsListItem } from './ZapperChannelsListItem'

export const ZapperChannelsList = observer(({ selectedChannelIndex }: { selectedChannelIndex: number }) => {
  const channels = appStore.rootStore?.zapper?.tvChannels ?? []
  const firstIndex = ZAPPER_CHANNELS_BEFORE_SELECTED - countChannelsBefore(channels.length)
  return getVisibleChannels(channels, selectedChannelIndex).map((channel, position) => (
    <ZapperChannelsListItem key={channel.id} channel={channel} index={firstIndex + position} />
  ))
})
