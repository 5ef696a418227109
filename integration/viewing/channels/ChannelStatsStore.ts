import { getNow } from '../../../service-client/core/serviceTime'
import { YEAR_MS } from '../../foundation/cache/cacheKeys'
import { getCacheValue, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { hasFormOf } from '../../foundation/cache/storedForm'
import { maskSecrets } from '../../foundation/privacy/mask'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { startOfWeek } from '../../foundation/utils/time'

const STORAGE_KEY = 'channelsStats'

export interface ChannelWeek {
  /** Local midnight at the start of the Monday, in milliseconds since 1970. */
  weekStartDate: number
  count: number
}

export interface ChannelStats {
  /** The channel's id. */
  id: number
  weeks: ChannelWeek[]
  /** The sum over the period in the result of `getMostWatched`; 0 in storage. */
  currentCount: number
}

type ViewerId = number | string
type StatsByViewer = Record<ViewerId, ChannelStats[]>

const countView = (stats: readonly ChannelStats[], id: number, date: Date | number): ChannelStats[] => {
  const weekStart = startOfWeek(0, date)
  const weekEnd = startOfWeek(1, date)
  const known = stats.find(channel => channel.id === id)
  const channel = known ?? { id, weeks: [], currentCount: 0 }
  // A range, because the device's time zone may have changed since the week was stored.
  const week = channel.weeks.find(({ weekStartDate }) => weekStartDate >= weekStart && weekStartDate < weekEnd)
  if (week) week.count++
  else channel.weeks.push({ weekStartDate: weekStart, count: 1 })
  return known ? [...stats] : [...stats, channel]
}

/** Counts on the device how often each viewer tuned to each channel, week by week. */
export class ChannelStatsStore {
  cachedStats: StatsByViewer = {}
  /** The current viewer's; undefined until they are loaded. */
  stats: ChannelStats[] | undefined

  readonly #loads = new LatestCall()

  async loadChannelStats(viewerId: ViewerId) {
    const isLatest = this.#loads.begin()
    // Earlier versions stored one list for all viewers.
    const stored = await getCacheValue<StatsByViewer>(STORAGE_KEY, {})
    if (!isLatest()) return
    const own = stored?.[viewerId]
    this.stats = hasFormOf<ChannelStats[]>(own, [{ id: 0, weeks: [{ weekStartDate: 0, count: 0 }] }]) ? own : []
    this.cachedStats = { ...stored, [viewerId]: this.stats }
  }

  /** Counts one view. Doesn't wait for the storage, and only logs its failure. */
  saveChannelStats(channelId: number, viewerId: ViewerId, date: Date | number = getNow()) {
    const save = async () => {
      // Without the stored map, the write would erase all earlier counts.
      if (!this.stats) await this.loadChannelStats(viewerId)
      if (!this.stats) return
      const stats = countView(this.cachedStats[viewerId] ?? [], channelId, date)
      this.cachedStats[viewerId] = stats
      await this.setChannelStats(this.cachedStats, stats)
    }
    save().catch(error => console.warn(maskSecrets(error)))
  }

  /** The `count` channels watched most in this week and the `periodWeeks` before it, the most watched first. */
  getMostWatched(periodWeeks = 4, count = 0): ChannelStats[] | undefined {
    const periodStart = startOfWeek(-periodWeeks)
    const sum = (weeks: ChannelWeek[]) =>
      weeks.reduce((total, week) => (week.weekStartDate >= periodStart ? total + week.count : total), 0)
    return this.stats
      ?.map(channel => ({ ...channel, currentCount: sum(channel.weeks) }))
      .sort((a, b) => b.currentCount - a.currentCount)
      .slice(0, count)
  }

  async setChannelStats(statsByViewer: StatsByViewer, stats: ChannelStats[]) {
    this.stats = stats
    await vordalGetLocalCache().setItem(STORAGE_KEY, statsByViewer, YEAR_MS)
  }

  /** The stored counts stay for the viewer's next sign-in. */
  forgetHousehold() {
    this.#loads.dropPending()
    this.stats = undefined
  }
}

export const channelStats = new ChannelStatsStore()
