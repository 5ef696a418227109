import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { withFocusHistory } from '../../../../focus/withFocus'
import { navigateToAfterAuthenticationLost } from '../../../../navigation/navigateToAfterAuthenticationLost'
import { Screens } from '../../../../navigation/Screens'
import { useBackButton } from '../../../../platform/back/useBackButton'
import { dip, isTV } from '../../../../platform/device'
import { MOBILE_HEADER_HEIGHT } from '../../../../ui/layout'
import type { Theme } from '../../../../ui/theme/Theme'
import { signOut } from '../../logout/signOut'
import { LoadFailure } from '../../parts/LoadFailure'
import { SectionScreen } from '../../parts/SectionScreen'
import { Skeleton } from '../DeviceInfoSkeleton'
import { DeviceList } from '../list/DeviceList'
import { useDevicesManagement } from '../useDevicesManagement'
import { MainInfo } from './MainInfo'

const LimitScreen = observer(() => {
  const { householdList, theme, isReady, hasFailed, reload } = useDevicesManagement()
  if (hasFailed)
    return (
      <Frame theme={theme}>
        <LoadFailure theme={theme} onRetry={reload} />
      </Frame>
    )
  return (
    <Frame theme={theme}>
      {isReady ? (
        <>
          <MainInfo numberOfDevices={householdList.length} />
          <DeviceList devices={householdList} theme={theme} />
        </>
      ) : (
        <Skeleton theme={theme} paragraphs={['50%', '90%']} rowCount={6} isCentered />
      )}
    </Frame>
  )
})

/** Subscribes before its later siblings, so that the list is asked first and can return to its first row. */
const SignOutOnBack = () => {
  const navigation = useNavigation()
  const isLeaving = useRef(false)
  useBackButton(() => {
    if (!navigation.isFocused()) return false
    if (isLeaving.current) return true
    isLeaving.current = true
    if (isTV) navigateToAfterAuthenticationLost()
    signOut()
    return true
  })
  return null
}

const Frame = ({ theme, children }: { theme: Theme; children: ReactNode }) => (
  <SectionScreen theme={theme}>
    <SignOutOnBack />
    <View style={styles.content}>{children}</View>
  </SectionScreen>
)

/** The household is full: the viewer removes a device to let this one in, or goes back and is signed out. */
export const DevicesLimitReachedScreenMobile = LimitScreen

export const DevicesLimitReachedScreenTV = withFocusHistory(LimitScreen, Screens.DevicesLimitReachedScreen, {
  disableDefaultBackHandler: true,
})

const styles = StyleSheet.create({
  content: isTV
    ? { flex: 1, alignItems: 'center', paddingTop: dip(90) }
    : {
        flex: 1,
        alignSelf: 'center',
        width: '100%',
        maxWidth: 640,
        paddingTop: MOBILE_HEADER_HEIGHT,
        paddingHorizontal: 16,
      },
})
