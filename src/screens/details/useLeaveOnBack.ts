import { navigationServices } from '@/navigation/navigationServices'
import { useBackButton } from '@/platform/back/useBackButton'

/** Back closes the screen at once, wherever the focus is. */
export const useLeaveOnBack = (): void =>
  useBackButton(() => {
    navigationServices.goBack()
    return true
  })
