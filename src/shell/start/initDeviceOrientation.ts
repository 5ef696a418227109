import { logger } from '@/logging/logger'
import { isMobile, isPhone } from '@/platform/device'
import { lockOrientation } from '@/platform/orientation'

export const initDeviceOrientation = (): void => {
  if (isMobile) lockOrientation(isPhone ? 'portrait' : 'landscape').catch(logger.error)
}
