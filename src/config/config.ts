import { settings } from './settings'

export const config = {
  IS_PRODUCTION: settings.IS_PRODUCTION === 'true',
  THROTTLE_TIMEOUT: 125,
  EPG_THROTTLE_TIMEOUT: 300,
}
