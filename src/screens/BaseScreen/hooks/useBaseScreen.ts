/*
 * Gathers what a page screen needs from its link: theme, background colour, hero rail, logo and
 * readiness. The first widget of the page store decides the layout, as a filled hero rail brings
 * the inline player and a logo rail brings the logo. The hook also runs the page's side effects,
 * such as loading on focus and releasing the player from another page.
 */
import { HeroRailStoreV2, type PageStore, RailStoreV2 } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { computed } from 'mobx'
import { useMemo } from 'react'
import { sessionStore } from '@/parental/sessionStore'
import { useResetAgeRestrictions } from '@/parental/useResetAgeRestrictions'
import { dip } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { runState } from '@/stores/runState'
import { getImageByHeight } from '@/ui/images/getImageByHeight'
import { normaliseTheme } from '@/ui/theme/Theme'
import { isLogo } from '../rails/pageRails'
import { getContentPage } from './getContentPage'
import { getBaseScreenBackgroundColor, getIsAssetRestricted } from './pageBackground'
import { useHandleAppStateChange } from './useHandleAppStateChange'
import { useInitPageData } from './useInitPageData'
import { usePlayerReset } from './usePlayerReset'

/** The picture of the first channel's programme, unless the viewer may not see it. */
export const usePreviewImage = (heroRail: HeroRailStoreV2 | undefined) => {
  const channel = heroRail?.items[0]
  // A restricted channel yields no images, so no picture address is built for it.
  const images = getIsAssetRestricted(sessionStore.ageRestrictionLevel, channel)
    ? undefined
    : channel?.currentProgram?.data.images
  return { previewImageSource: getImageByHeight(images, '16x9', dip(1080))?.url }
}

/**
 * The logo has to be the first widget and ready. A page that is not current gets none.
 */
export const useLogoWidget = (pageStore: PageStore, isCurrentPage: boolean) => {
  const [first] = pageStore.internalWidgets
  const hasLogo = first instanceof RailStoreV2 && first.isReady && isLogo(first)
  return { logoWidget: hasLogo && isCurrentPage ? first : undefined }
}

/** The state that the page screens of all devices share. For an observer. */
export const useBaseScreen = ({ link }: { link: string }) => {
  const pageStore = getContentPage(link)
  const theme = useMemo(() => normaliseTheme(pageStore.uiDesignElements), [pageStore])
  const [first] = pageStore.internalWidgets
  // A hero rail without channels has nothing to play.
  const heroRail = first instanceof HeroRailStoreV2 && !first.isRailEmpty ? first : undefined
  const withMaxi = Boolean(heroRail)

  // Computed, so that the player renders the page only when the colour changes.
  const background = useMemo(
    () =>
      computed(() => {
        // Paused counts as active too, so the still picture stays visible behind the page.
        const { isPlaying, isPaused, asset } = playerStore
        // Until the player has an asset, the hero rail's first channel stands in for the age
        // check.
        const isAssetRestricted = getIsAssetRestricted(sessionStore.ageRestrictionLevel, asset ?? heroRail?.items[0])
        const isPlayerActive = isPlaying || isPaused
        return getBaseScreenBackgroundColor({ withMaxi, isPlayerActive, isAssetRestricted, theme })
      }),
    [withMaxi, theme, heroRail],
  )

  const { previewImageSource } = usePreviewImage(heroRail)
  // `usePlayerReset` moves `currentPageLink` on when another page gains focus. Until then this
  // page keeps its logo, even with some other screen in front. The focus test covers a new page's
  // first render, before that link is updated.
  const { logoWidget } = useLogoWidget(pageStore, useIsFocused() || link === runState.currentPageLink)
  usePlayerReset(pageStore, link, withMaxi)
  useInitPageData({ link, pageStore })
  useResetAgeRestrictions(link)
  const { isScreenReady } = useHandleAppStateChange(link)

  return {
    props: {
      withMaxi,
      theme,
      backgroundColor: background.get(),
      heroRailFirstAsset: heroRail?.items[0],
      previewImageSource,
      logoWidget,
      isScreenReady,
    },
  }
}

export type BaseScreenProps = ReturnType<typeof useBaseScreen>['props'] & { link: string }
