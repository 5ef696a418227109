import { appStore, type ZapperOptions } from '@integration'
import { debounceWithLeadingCall } from '@/utils/debounce'
import { noop } from '@/utils/noop'
import { LOADING_CHANNELS_DEBOUNCE_TIME } from '../constants'

/** The error store reports a failure. */
export const initZapperStore = (options?: ZapperOptions): void =>
  void appStore.rootStore?.zapper?.init(options).catch(noop)

/** A held arrow key loads only the first and the last channel that it passes. */
export const loadChannelsWithDebounce = debounceWithLeadingCall(
  (currentTvChannelId: number) => initZapperStore({ currentTvChannelId }),
  LOADING_CHANNELS_DEBOUNCE_TIME,
)
