import { appStore } from '@integration'
import { reaction } from 'mobx'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'

/** Leaves the sign-in screens when a boot, such as that of a sign-out, has signed the device in by itself. */
export const useSelfSignIn = (): void =>
  useRunOnMount(() =>
    reaction(
      () => appStore.isReady,
      isReady => {
        if (isReady && !appStore.loginStore.isAnonymous) navigationServices.replaceRoot(Screens.InitialScreen)
      },
    ),
  )
