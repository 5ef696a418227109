import { useFocusEffect } from '@react-navigation/native'
import { isTV } from '@/platform/device'
import { lockOrientation } from '@/platform/orientation'
import { lockUsualOrientation } from '@/widgets/grid/mobile/useGrid'

const unlockWhileFocused = () => {
  if (isTV) return
  void lockOrientation('any')
  return lockUsualOrientation
}

export const useSearchScreenOrientation = (): void => useFocusEffect(unlockWhileFocused)
