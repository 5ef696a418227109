import { useNavigation, useRoute } from '@react-navigation/native'
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { useBackButton } from '@/platform/back/useBackButton'
import { findMenuItem } from '@/stores/findMenuItem'
import { styleHelpers } from '@/ui/styleHelpers'
import { testIds } from '@/ui/testIds'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'
import type { BaseScreenProps } from '../hooks/useBaseScreen'
import { Logo } from '../Logo'
import { useIsVideoBehindPage } from '../maxiPlayer/frame'
import { MaxiPlayerMobile } from '../maxiPlayer/mobile/MaxiPlayerMobile'
import { VideoShade } from '../maxiPlayer/mobile/VideoShade'
import { PlayerConnectionErrorModal } from '../PlayerConnectionErrorModal'
import { withPage } from '../withPage'
import { RailsList } from './RailsList'

export const useBaseScreenMobile = ({ withMaxi, backgroundColor }: BaseScreenProps) => {
  const navigation = useNavigation()
  useBackButton(() => {
    const goesBack = navigation.isFocused() && navigationServices.canGoBack()
    if (goesBack) navigationServices.goBack()
    return goesBack
  })

  const { key } = useRoute()
  return {
    // Compares this route, not the one in front: a covered page renders too.
    isFirstInStack: navigation.getState()?.routes[0]?.key === key,
    containerStyle: [styleHelpers.flexOne, { backgroundColor }],
    headerContainerStyle: withMaxi ? undefined : styles.spacedHeader,
  }
}

export const BaseScreen = (props: BaseScreenProps) => {
  const { link, withMaxi, theme, previewImageSource, logoWidget } = props
  const { isFirstInStack, containerStyle, headerContainerStyle } = useBaseScreenMobile(props)
  const isVideoBehindPage = useIsVideoBehindPage()
  const maxiPlayer = useMemo(
    () => (withMaxi ? <MaxiPlayerMobile theme={theme} previewImageSource={previewImageSource} /> : undefined),
    [withMaxi, theme, previewImageSource],
  )
  // Opaque, or a running video would show.
  if (!props.isScreenReady) return <View style={[styleHelpers.flexOne, { backgroundColor: theme.backgroundColor }]} />

  return (
    <View style={containerStyle} testID={testIds.homeScreen.baseScreen}>
      {isVideoBehindPage && withMaxi ? <VideoShade color={theme.backgroundColor} isBehindPage /> : null}
      <View style={headerContainerStyle}>
        <MobileHeader
          theme={theme}
          title={isFirstInStack || logoWidget ? undefined : findMenuItem(link)?.name}
          withProfileBtn
          withBackBtn={!isFirstInStack}
          withCustomerLogo
        />
        {logoWidget ? <Logo logoWidget={logoWidget} /> : null}
      </View>
      <RailsList link={link} renderHeader={maxiPlayer} />
      <PlayerConnectionErrorModal />
    </View>
  )
}

export const BaseScreenMobile = withPage(BaseScreen)

const styles = StyleSheet.create({
  spacedHeader: { marginBottom: 16 },
})
