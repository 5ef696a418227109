import { useIsFocused } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type ComponentType, useEffect, useLayoutEffect } from 'react'
import { detailsStore } from '@/details/detailsStore'
import { followPurchase } from '@/details/followPurchase'
import { useLatest } from '@/hooks/useLatest'
import { useRouteParams } from '@/navigation/useRouteParams'
import { useLook } from '@/stores/useLook'
import { useDetailsErrorHandling } from './useDetailsErrorHandling'
import { useLeaveOnBack } from './useLeaveOnBack'

/** All details routes share one store. The route in front fills it, and a screen is drawn only while it holds its route. */
export const detailsScreenWrapper = (Screen: ComponentType) =>
  observer(() => {
    const params = useRouteParams<'DetailsScreen'>()
    const latestParams = useLatest(params)
    const isFocused = useIsFocused()
    useDetailsErrorHandling()
    useLeaveOnBack()

    // A layout effect, so that the first frame already has the title.
    useLayoutEffect(() => {
      if (isFocused && !detailsStore.holdsRoute(params)) detailsStore.init(params)
    }, [isFocused, params])

    useLook(() => detailsStore.holdsRoute(params) && detailsStore.look())
    useEffect(() => (isFocused ? followPurchase() : undefined), [isFocused])

    useEffect(
      () => () => {
        // Other details may have taken over the store while this screen was closing.
        if (detailsStore.holdsRoute(latestParams.current)) detailsStore.reset()
      },
      [latestParams],
    )

    return detailsStore.holdsRoute(params) ? <Screen /> : null
  })
