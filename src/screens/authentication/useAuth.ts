import { appStore, ButtonTypes } from '@integration'
import { useEffect, useState } from 'react'
import { openLink } from '@/platform/links/openLink'

/** The operator's sign-up link. Call it in an observer. */
export const useAuth = () => {
  const loginPage = appStore.rootStore?.login
  // Remembered, because a new boot replaces the login page with one that has to load again.
  const [signUpLink, setSignUpLink] = useState<string>()

  if (loginPage?.isReady && loginPage.items.length > 0) {
    const link = loginPage.items.find(({ type }) => type === ButtonTypes.sign_up)?.inAppLink || undefined
    if (link !== signUpLink) setSignUpLink(link)
  }

  useEffect(() => {
    if (loginPage && !loginPage.isReady) void loginPage.init()
  }, [loginPage])

  const signUp = () => {
    if (signUpLink) void openLink(signUpLink)
  }
  return { signUp, signUpLink }
}
