import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { isTV } from '@/platform/device'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { isUpdateRequired } from '@/widgets/errors/isUpdateRequired'
import { isSplashVisible } from '../splash/isSplashVisible'

const loadOfflineScreen = (): ComponentType =>
  isTV
    ? require('@/screens/offline/OfflineScreenTV').OfflineScreenTV
    : require('@/screens/offline/OfflineScreenMobile').OfflineScreenMobile

/** Empty during the start: under the splash the screen would cost time, and a press of OK would restart. */
export const OfflineRoute = observer(() => {
  if (runState.appStoreState !== AppStoreState.LOADED_OFFLINE && isSplashVisible.get()) return null
  if (isUpdateRequired()) return null
  const OfflineScreen = loadOfflineScreen()
  return <OfflineScreen />
})
