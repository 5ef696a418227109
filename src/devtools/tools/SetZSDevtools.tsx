import { useState } from 'react'
import { cacheService } from '@/platform/cacheService'
import { restartApp } from '@/platform/restart/restartApp'
import { DTButton } from '../frame/DTButton'
import { DTTextInput } from '../frame/DTTextInput'

/** Takes effect at the next start. */
export const setZs = (token: string) => {
  cacheService.setItem('zs', token)
  restartApp()
}

const SetZSDevtools = () => {
  const [token, setToken] = useState('')
  return (
    <>
      <DTTextInput
        placeholder="Your ZS"
        value={token}
        onChangeText={setToken}
        autoCapitalize="none"
        autoComplete="off"
        textContentType="none"
      />
      <DTButton title="Set new ZS" focusId="buttonSetNewZs" requestFocus onPress={() => setZs(token)} />
    </>
  )
}

export { SetZSDevtools as SetZSDevtoolsMobile, SetZSDevtools as SetZSDevtoolsTV }
