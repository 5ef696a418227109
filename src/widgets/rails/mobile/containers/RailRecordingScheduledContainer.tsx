/*
 * Shows scheduled recordings as a vertical list, placed in RailLayoutComponent directly and not
 * through createRailContainer.
 */
import { CardRecordingScheduled } from '../../../Card/mobile/CardRecordingScheduled'
import { useStore } from '../../cardLists/recordingScheduled'
import { RailLayoutComponent } from '../../model/railLayout'
import { createRailView } from '../RailGeneric'
import { type MobileRailProps, useMobileRail } from '../useMobileRail'

export const useRecordingScheduled = (props: MobileRailProps) => {
  const rail = useStore(props.railStore)
  // rail comes after the spread, so it is the store's whole result; the container takes the cards
  // out of it.
  return { ...useMobileRail(props, rail.cards, { pushToStack: true }), rail }
}

export const RailRecordingScheduledMobile = createRailView(CardRecordingScheduled)

export const RailRecordingScheduledContainer = (props: MobileRailProps) => {
  const { rail, onPress, ...view } = useRecordingScheduled(props)
  return (
    <RailLayoutComponent>
      <RailRecordingScheduledMobile {...view} vertical cards={rail.cards} theme={props.theme} onItemClicked={onPress} />
    </RailLayoutComponent>
  )
}
