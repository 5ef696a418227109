/*
 * Builds a memoized rail component from a hook and a view. Each call makes a new component type,
 * so calling it during a render would remount the rail.
 */
import { type ComponentType, memo } from 'react'
import { RailLayoutComponent, railLayout } from '../model/railLayout'
import type { RailViewProps } from './RailGeneric'
import type { MobileRailProps, useMobileRail } from './useMobileRail'

/** Joins a horizontal rail's companion hook and its view. */
export const createRailContainer = (
  useRail: (props: MobileRailProps) => ReturnType<typeof useMobileRail>,
  RailView: ComponentType<RailViewProps>,
) =>
  memo((props: MobileRailProps) => {
    // `view` keeps `railDimensions`, `onItemVisibilityChange` and `onShowMoreClicked`, which reach
    // the view unchanged.
    const { rail, onPress, ...view } = useRail(props)
    return (
      <RailLayoutComponent>
        <RailView
          {...view}
          title={props.railStore.name}
          cards={rail}
          theme={props.theme}
          railLayout={railLayout}
          onItemClicked={onPress}
        />
      </RailLayoutComponent>
    )
  })
