import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { isTV } from '@/platform/device'
import {
  handleChannelKey,
  handleEpgKey,
  handleMenuKey,
  handlePowerKey,
  handlePremiumKey,
  handleSearchKey,
  handleTvKey,
} from './globalKeyHandlers'

const options = { skip: !isTV }

/** The keys of the remote control that act on every screen. */
export const useGlobalRCU = (): void => {
  useHandleRCU(rcuKeys.RCU_TV_KEY, handleTvKey, options)
  useHandleRCU(rcuKeys.RCU_EPG_KEY, handleEpgKey, options)
  useHandleRCU(rcuKeys.RCU_SEARCH_KEY, handleSearchKey, options)
  useHandleRCU(rcuKeys.RCU_MENU_KEY, handleMenuKey, options)
  useHandleRCU(rcuKeys.RCU_POWER, handlePowerKey, options)
  useHandleRCU(rcuKeys.RCU_PREMIUM_KEY, handlePremiumKey, options)
  useHandleRCU(rcuKeys.RCU_CHANNEL_UP_KEY, handleChannelKey, options)
  useHandleRCU(rcuKeys.RCU_CHANNEL_DOWN_KEY, handleChannelKey, options)
}
