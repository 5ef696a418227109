import { reaction } from 'mobx'
import { useEffect } from 'react'
import { featureFlags } from './featureFlags'
import { store } from './store'

/** Copies the remote flags into the configuration store whenever they change. */
export const useFeatureFlags = (): void => {
  useEffect(() => reaction(() => ({ ...featureFlags }), store.config.setFeatureFlags), [])
}
