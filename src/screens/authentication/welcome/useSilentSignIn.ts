import { appStore, repeatSilentLogin } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useAuthRedirect } from '../useAuthRedirect'

/** A box whose question whether the service knows it got lost goes on asking while this page is in front. */
export const useSilentSignIn = (): void => {
  const isInFront = useIsFocused()
  const isAsking = isInFront && appStore.loginStore.isSilentLoginOpen
  // A boot that signs the device in leads on by itself.
  useAuthRedirect(!isInFront || !appStore.isReady)
  useEffect(() => (isAsking ? repeatSilentLogin() : undefined), [isAsking])
}
