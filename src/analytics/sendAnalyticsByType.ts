import type { analyticsEvents } from '../../integration'
import { logger } from '../logging/logger'

export type AnalyticsRequest = { type: 'ACTION'; action: analyticsEvents.PlaybackAction }

/** TODO: only logs. Sending waits for the player store's asset, from which a playback event is built. */
export const sendAnalyticsByType = ({ type, action }: AnalyticsRequest): void =>
  logger.log(`${type} ${action}`, { category: 'ANALYTICS' })
