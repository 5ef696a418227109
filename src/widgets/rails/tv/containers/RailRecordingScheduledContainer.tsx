import type { RailStoreV2 } from '@integration'
import { observer } from 'mobx-react-lite'
import { dip } from '@/platform/device'
import { useStore } from '../../cardLists/recordingScheduled'
import { useDimensions } from '../../model/geometry'
import { getRailItemByCardIndex } from '../../model/itemsToCards'
import { RailLayoutComponent } from '../../model/railLayout'
import { useOnPress } from '../../press/useOnPress'
import { useRailItemVisibilityChange } from '../../useRailItemVisibilityChange'
import { MetadataSection } from '../MetadataSection'
import { RailList, type RailPlacement } from '../RailList'
import { useRailFocusManager } from '../useRailFocusManager'

const EXTRA_HEIGHT = dip(80)

interface ScheduledRailProps extends RailPlacement {
  railStore: RailStoreV2
  /** The rail is the focused part of the details screen. */
  active: boolean
  onFocus?: (() => void) | undefined
}

export const useRecordingScheduled = ({ railStore, onFocus }: Pick<ScheduledRailProps, 'railStore' | 'onFocus'>) => {
  const rail = useStore(railStore)
  return {
    rail,
    railFocusManager: useRailFocusManager({ onFocus }),
    railDimensions: useDimensions({ railStore, extraHeight: EXTRA_HEIGHT }),
    onPress: useOnPress({ cards: rail.cards, railStore, pushToStack: true }),
    onItemVisibilityChange: useRailItemVisibilityChange(railStore),
  }
}

export const RailRecordingScheduledContainer = observer((props: ScheduledRailProps) => {
  const { railStore, active, onFocus, ...placement } = props
  const { rail, ...list } = useRecordingScheduled({ railStore, onFocus })
  const asset = getRailItemByCardIndex(railStore, rail.cards, list.railFocusManager.focusedItemIndex)
  return (
    <RailLayoutComponent>
      <RailList {...placement} {...list} cards={rail.cards} railType={railStore.subtype} />
      <MetadataSection theme={placement.theme} asset={asset} isRailFocused={active} />
    </RailLayoutComponent>
  )
})
