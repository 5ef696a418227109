/*
 * Renders a TV page as one column that moves as a block: gradients, header with menu and inline
 * player, then the rails. useBaseScreenTv supplies the styles, layout handlers and focus managers,
 * and PageColumn hands them to the parts. The parts don't call one another: header and rails
 * report heights to the layout, and focus ids travel through the managers. baseScreenWrapper turns
 * the screen into a route component that takes its link from the route parameters.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { withFocusHistory } from '@/focus/withFocus'
import { RenderProbe } from '@/logging/renders/RenderProbe'
import { useRouteParams } from '@/navigation/useRouteParams'
import { dip, isTV } from '@/platform/device'
import { testIds } from '@/ui/testIds'
import type { BaseScreenProps } from '../hooks/useBaseScreen'
import { Logo } from '../Logo'
import { MaxiPlayer } from '../maxiPlayer/tv/MaxiPlayer'
import { PlayerConnectionErrorModal } from '../PlayerConnectionErrorModal'
import { withPage } from '../withPage'
import { BaseScreenAnimatedListView } from './BaseScreenAnimatedListView'
import { BaseScreenGradients } from './BaseScreenGradients'
import { BaseScreenTopMenu } from './BaseScreenTopMenu'
import { BASE_THROTTLE_KEY_EVENT } from './constants'
import { useBaseScreenTv } from './hooks/useBaseScreenTv'
import { RailsList } from './rails/RailsList'
import { WelcomePopup } from './welcome/WelcomePopup'

const PageColumn = (props: BaseScreenProps) => {
  const { link, withMaxi, theme, logoWidget } = props
  const page = useBaseScreenTv(props)
  // True once the popup has been closed and that was stored, so the popup below renders while this
  // is false.
  const { layoutHandlers, welcomePopupShown } = page

  return (
    <RenderProbe id="BaseScreenTV">
      <View style={page.containerStyle} testID={testIds.homeScreen.baseScreen}>
        <BaseScreenAnimatedListView animatedStyle={page.animatedStyle} scrollViewRef={page.scrollViewRef}>
          {withMaxi ? <BaseScreenGradients backgroundColor={theme.backgroundColor} /> : null}
          <View style={page.filledBackgroundViewStyle} />
          <View style={styles.header} onLayout={layoutHandlers.onHeaderLayout}>
            <BaseScreenTopMenu topMenuFocusManager={page.topMenuFocusManager} currentRouteLink={link} />
            {withMaxi ? (
              <MaxiPlayer
                theme={theme}
                currentRouteLink={link}
                onFocusFullScreen={layoutHandlers.scrollToTop}
                maxiFocusManager={page.maxiFocusManager}
                welcomePopupShown={welcomePopupShown}
                playingAsset={props.heroRailFirstAsset}
                previewImageSource={props.previewImageSource}
              />
            ) : null}
            {logoWidget ? <Logo logoWidget={logoWidget} /> : null}
          </View>
          <RailsList
            link={link}
            withMaxi={withMaxi}
            layoutHandlers={layoutHandlers}
            translationXDuration={BASE_THROTTLE_KEY_EVENT}
            railsFocusManager={page.railsFocusManager}
          />
          {welcomePopupShown ? null : (
            <WelcomePopup
              testID={testIds.homeScreen.welcomePopup}
              theme={theme}
              onWelcomePopupClosed={page.onWelcomePopupClosed}
            />
          )}
        </BaseScreenAnimatedListView>
        <PlayerConnectionErrorModal />
      </View>
    </RenderProbe>
  )
}

/**
 * PageColumn mounts only when the screen is ready, so its layout, focus and key hooks start then
 * and are torn down if readiness is lost.
 */
export const BaseScreen = (props: BaseScreenProps) =>
  props.isScreenReady ? (
    <PageColumn {...props} />
  ) : (
    // Opaque, or a running video would show.
    <View style={[StyleSheet.absoluteFill, { backgroundColor: props.theme.backgroundColor }]} />
  )

/** Each page joins the focus system under its link, so each remembers its own place. */
export const baseScreenWrapper = (screen: typeof BaseScreen) => {
  // Wrapped once, outside the component: a component type created during render would be new each
  // time, and React would remount the page.
  const Page = withPage(screen)
  return () => {
    const { link } = useRouteParams<'BaseScreen'>()
    // Kept per link for the same reason. A new link gives a new component type, so the whole page
    // remounts with fresh state instead of carrying over the last page's offset and focus.
    const PageWithFocus = useMemo(() => withFocusHistory(Page, link, { disableDefaultBackHandler: isTV }), [link])
    return <PageWithFocus />
  }
}

export const BaseScreenTV = baseScreenWrapper(BaseScreen)

const styles = StyleSheet.create({
  header: { marginBottom: dip(50) },
})
