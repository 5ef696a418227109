import type { EnrichedDevice } from '@integration'
import { useState } from 'react'
import { getCurrentFocusedFocusableId } from '@/focus/focusRegistry'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { DEFAULT_DEVICE_LIST_CREDENTIALS } from '@/focus/knownFocusables'
import { clamp } from '@/utils/numbers'
import { requestTopMenuFocus } from '../../focus/profileEvents'
import { useSectionFocus } from '../../focus/useSectionFocus'
import { type DeviceListProps, openDeviceRemoval } from './deviceListShared'

const leaveUpwards = (): void => {
  // The subscription outlasts the focus by a render.
  if (getCurrentFocusedFocusableId()?.group === DEFAULT_DEVICE_LIST_CREDENTIALS.group) requestTopMenuFocus()
}

export const useDeviceList = ({ devices, theme }: DeviceListProps) => {
  const [index, setFocusedItemIndex] = useState(0)
  const [isFocused, setIsFocused] = useState(false)
  const focusedItemIndex = clamp(index, 0, devices.length - 1)
  // Themes are recreated at every call, which would re-render every row.
  const [extraData] = useState({ theme })

  const nextFocusLeft = useSectionFocus({
    defaultId: DEFAULT_DEVICE_LIST_CREDENTIALS,
    rewind: () => {
      setFocusedItemIndex(0)
      return focusedItemIndex > 0
    },
  })
  useFocusHandleRCU(rcuKeys.RCU_UP_KEY, leaveUpwards, { skip: !isFocused || focusedItemIndex > 0 })

  return {
    focusedItemIndex,
    setFocusedItemIndex,
    isFocused,
    nextFocusLeft,
    extraData,
    onPress: ({ item }: { item: EnrichedDevice }) => openDeviceRemoval(item),
    onFocus: () => setIsFocused(true),
    onBlur: () => setIsFocused(false),
  }
}
