/*
 * Gathers what the mobile hero rail needs from its store: cards, dimensions, press and visibility
 * handlers, and a signal that the home page is ready. The container passes the cards and the press
 * handler on under the view's prop names, and puts the band around the rail.
 */
import { memo } from 'react'
import { performanceAnalytics } from '@/analytics/performanceAnalytics'
import { setPlayerVisibility } from '@/player/bridge/nativeCommands'
import { runState } from '@/stores/runState'
import { useStore } from '../../cardLists/hero'
import { computeExtraHeight, useDimensions } from '../../model/geometry'
import { onItemPressedAction } from '../../press/hero'
import { useOnPress } from '../../press/useOnPress'
import { useHeroChannels } from '../../useHeroChannels'
import { useRailItemVisibilityChange } from '../../useRailItemVisibilityChange'
import { RailHeroMobile, railLayoutHeroMobile } from '../RailHeroMobile'
import type { MobileRailProps } from '../useMobileRail'

const EXTRA_HEIGHTS = { tablet: { fixed: 50, dynamic: 50 }, mobile: { fixed: 32, dynamic: 32 } }

/**
 * Defined outside the hook, so useHeroChannels receives the same function at each render.
 */
const showPlayer = () => setPlayerVisibility(true)

export const useHeroRail = ({ railStore, theme, link }: MobileRailProps) => {
  const cards = useStore(railStore)
  useHeroChannels(railStore, showPlayer)
  return {
    rail: cards,
    railDimensions: useDimensions({ railStore, extraHeight: computeExtraHeight({ ...EXTRA_HEIGHTS, theme }) }),
    onPress: useOnPress({ cards, railStore, onItemPressedAction }),
    onItemVisibilityChange: useRailItemVisibilityChange(railStore),
    cardLoaded: () => {
      // A hero rail under another link must not end the measurement of the home page.
      if (link === runState.homePageLink) performanceAnalytics.emitEvent({ type: 'homePageReady', stage: 'stop' })
    },
  }
}

/**
 * JSX takes a capitalised name for a component, hence the constant.
 */
const HeroBand = railLayoutHeroMobile.layoutComponent

export const RailHeroContainer = memo((props: MobileRailProps) => {
  const { rail, onPress, ...view } = useHeroRail(props)
  return (
    <HeroBand>
      <RailHeroMobile
        {...view}
        cards={rail}
        theme={props.theme}
        railLayout={railLayoutHeroMobile}
        onItemClicked={onPress}
      />
    </HeroBand>
  )
})
