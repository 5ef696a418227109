/*
 * Keeps the store's devtools switch in step with a remote flag and mirrors it in React state, so
 * that the component renders again and the settings key is bound or skipped.
 */
import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { config } from '@/config/config'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { configStore } from '@/stores/configStore'
import { featureFlags } from '@/stores/featureFlags'
import { navigateToDevtools } from './navigateToDevtools'

export const getDevtoolsEnabled = (): boolean => configStore.devtoolsEnabled

/** Production builds have the developer tools only while a remote flag says so; the settings key opens them. */
export const useDevtoolsFlag = (): boolean => {
  const [isEnabled, setIsEnabled] = useState(getDevtoolsEnabled)

  // A reaction doesn't run for the initial value, so until the flag changes the state keeps what
  // the store held at mount.
  useEffect(
    () =>
      reaction(
        () => featureFlags.debug_category_tree,
        isAsked => {
          // In production the result equals the flag; elsewhere it is true even when the flag
          // turns false.
          configStore.setDevtoolsEnabled(isAsked || !config.IS_PRODUCTION)
          setIsEnabled(getDevtoolsEnabled())
        },
      ),
    [],
  )

  useHandleRCU(rcuKeys.RCU_SETTINGS_KEY, navigateToDevtools, { skip: !isEnabled })
  return isEnabled
}
