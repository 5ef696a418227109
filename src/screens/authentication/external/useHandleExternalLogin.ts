/*
 * Listens for links into the app, takes the authorization code from those that match the sign-in
 * redirect, closes the in-app browser and hands the code to the session store.
 */
import { appStore } from '@integration'
import { useEffect, useState } from 'react'
import { showFailure, useFailures } from '@/errors/useFailures'
import { appLinks } from '@/platform/links/appLinks'
import { isExternalLoginError } from '../errorActionNames'
import { readReturnedCode } from './readReturnedCode'

/** Signs in with the code that the operator's page returns. The flag is true while it is being exchanged. */
export const useHandleExternalLogin = (skip = false): [boolean] => {
  const [isExchanging, setIsExchanging] = useState(false)
  useFailures(isExternalLoginError, showFailure)

  useEffect(() => {
    if (skip) return
    let lastUrl = ''
    return appLinks.addListener(url => {
      // The same link may be delivered again, and an authorization code is meant for a single use.
      if (url === lastUrl) return
      lastUrl = url
      const redirectUri = appLinks.signInRedirectAddress
      const code = readReturnedCode(url, redirectUri)
      setIsExchanging(code !== undefined)
      if (!code) return
      void appLinks.closeInAppBrowser()
      // Runs on success and on failure alike. If another link has come meanwhile, the flag belongs
      // to that one, and the older exchange leaves it alone.
      const finish = () => url === lastUrl && setIsExchanging(false)
      appStore.loginStore.userLogin({ oauth: { code, redirectUri } }).then(finish, finish)
    })
  }, [skip])

  return [isExchanging]
}
