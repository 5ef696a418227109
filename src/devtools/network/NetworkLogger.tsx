import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { useFeatureFlagStatic } from '@/stores/featureFlagsStatic'
import { networkLog } from './networkLog'

/** Starts recording requests if the developer tools are enabled and their flag asks for it. Renders nothing. */
export const NetworkLogger = observer(() => {
  const [isAskedFor] = useFeatureFlagStatic('networkDebug')
  const isOn = isAskedFor && getDevtoolsEnabled()
  useEffect(() => {
    if (isOn) networkLog.start()
  }, [isOn])
  return null
})
