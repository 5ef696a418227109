import { useRunOnMount } from '../../hooks/useRunOnMount'
import { useFeatureFlagStatic } from '../../stores/featureFlagsStatic'
import { networkLog } from './networkLog'

/** Records from the start on while the developer tools ask for it. Draws nothing. */
export const NetworkLogger = () => {
  const [isOn] = useFeatureFlagStatic('networkDebug')
  useRunOnMount(() => {
    if (isOn) networkLog.start()
  })
  return null
}
