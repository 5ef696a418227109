import { reaction } from 'mobx'
import { useEffect } from 'react'
import { configStore } from './configStore'
import { featureFlags } from './featureFlags'

/** Copies the remote flags into the configuration store whenever they change. */
export const useFeatureFlags = (): void => {
  useEffect(() => reaction(() => ({ ...featureFlags }), configStore.setFeatureFlags), [])
}
