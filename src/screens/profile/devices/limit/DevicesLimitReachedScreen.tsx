import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { withFocusHistory } from '@/focus/withFocus'
import { useLatest } from '@/hooks/useLatest'
import { i18n } from '@/localization/i18n'
import { navigateToAfterAuthenticationLost } from '@/navigation/navigateToAfterAuthenticationLost'
import { Screens } from '@/navigation/Screens'
import { useBackButton } from '@/platform/back/useBackButton'
import { dip, isTV } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { MOBILE_HEADER_HEIGHT } from '@/ui/layout'
import type { Theme } from '@/ui/theme/Theme'
import { logout } from '../../../authentication/logout'
import { SectionFailure } from '../../parts/SectionFailure'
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
        <SectionFailure theme={theme} onRetry={reload} />
      </Frame>
    )
  const info = <MainInfo numberOfDevices={householdList.length} />
  return (
    <Frame theme={theme}>
      {isReady ? (
        <>
          {isTV && info}
          <DeviceList devices={householdList} theme={theme} header={info} />
        </>
      ) : (
        <Skeleton theme={theme} paragraphs={['50%', '90%']} rowCount={6} isCentered />
      )}
    </Frame>
  )
})

const useSignOut = () => {
  const [isLeaving, setIsLeaving] = useState(false)
  const leave = () => {
    if (isLeaving) return
    setIsLeaving(true)
    if (isTV) navigateToAfterAuthenticationLost()
    logout().catch(() => setIsLeaving(false))
  }
  return { isLeaving, leave }
}

type SignOut = ReturnType<typeof useSignOut>

/** Subscribes before its later siblings, so that the list is asked first and can return to its first row. */
const SignOutOnBack = ({ leave }: Pick<SignOut, 'leave'>) => {
  const navigation = useNavigation()
  const latestLeave = useLatest(leave)
  useBackButton(() => {
    if (!navigation.isFocused()) return false
    latestLeave.current()
    return true
  })
  return null
}

/** For fingers: iPhones and iPads have no Back, and a household can be barred from removing devices. */
const SignOutButton = ({ theme, isLeaving, leave }: SignOut & { theme: Theme }) => (
  <ButtonMobile
    theme={theme}
    title={i18n.t('page.Settings.logout')}
    loading={isLeaving}
    onPress={leave}
    style={styles.signOut}
    containerStyle={styles.signOutBody}
    testID="limitSignOut"
  />
)

const Frame = ({ theme, children }: { theme: Theme; children: ReactNode }) => {
  const signOut = useSignOut()
  return (
    <SectionScreen theme={theme}>
      <SignOutOnBack leave={signOut.leave} />
      <View style={styles.content}>
        {children}
        {!isTV && <SignOutButton theme={theme} {...signOut} />}
      </View>
    </SectionScreen>
  )
}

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
  signOut: { alignSelf: 'center', marginVertical: 16 },
  signOutBody: { minWidth: 200, height: 48 },
})
