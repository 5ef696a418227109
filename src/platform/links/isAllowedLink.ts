import { isOpenableAddress } from '@integration'
import { config } from '@/config/config'
import { settings } from '@/config/settings'

const ownSchemes = [config.APP_SCHEME, ...(settings.LINK_SCHEMES ?? '').split(',')].map(scheme =>
  scheme.trim().toLowerCase(),
)

/** Whether a link from the service or from another application may be opened. */
export const isAllowedLink = (url: string): boolean => isOpenableAddress(url, ownSchemes)
