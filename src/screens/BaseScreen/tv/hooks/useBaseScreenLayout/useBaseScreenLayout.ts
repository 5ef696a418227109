import { useNavigation } from '@react-navigation/native'
import { computed, observable, runInAction } from 'mobx'
import { useLayoutEffect, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { useLatest } from '@/hooks/useLatest'
import { SCREEN_WIDTH_TV } from '@/platform/device'
import { setPictureInView } from '@/player/isPictureSeen'
import { createPageLayout } from './createPageLayout'
import { updatePlayerVisibility } from './updatePlayerVisibility'

/** Moves the page's column as one block. `animatedStyle` is observable, so a move renders only the column's own view. */
export const useBaseScreenLayout = ({ withMaxi, link }: { withMaxi: boolean; link: string }) => {
  const scrollViewRef = useRef<ScrollView>(null)
  const latest = useLatest({ withMaxi, link, navigation: useNavigation() })

  const [layout] = useState(() => {
    const translateY = observable.box(0)
    const moveTo = (offset: number) => {
      runInAction(() => translateY.set(offset))
      scrollViewRef.current?.scrollTo({ y: -offset })
      // A covered page leaves the video to the screen in front.
      const { withMaxi, link, navigation } = latest.current
      if (navigation.isFocused() && (withMaxi || offset === 0)) updatePlayerVisibility(link, offset, SCREEN_WIDTH_TV)
    }
    return {
      animatedStyle: computed(() => ({ transform: [{ translateY: translateY.get() }] })),
      layoutHandlers: createPageLayout({ hasMaxi: () => latest.current.withMaxi, moveTo }),
    }
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: another page starts at its top.
  useLayoutEffect(() => {
    layout.layoutHandlers.scrollToTop()
    return () => setPictureInView(link, true)
  }, [link])

  return { ...layout, scrollViewRef }
}
