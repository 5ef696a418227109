import { runInAction } from 'mobx'
import { addChannelStats } from '../../catalogue/assets/addChannelStats'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { Linear } from '../../catalogue/entities/Linear'
import { stores } from '../../container'
import { NoChannelsErrorMessage } from '../../foundation/errors/QelError'
import { addWsql } from '../../foundation/wsql/addWsql'
import { channelStats } from './ChannelStatsStore'
import { sortByOrderBatches } from './sortByOrderBatches'

export type MostWatchedParams = CategoryNode['mostWatched']

interface ChannelOrder {
  orderBatches: readonly string[]
  mostWatchedParams: MostWatchedParams
}

/** Excludes adult channels from a filter, unless the household is entitled to them. */
export const restrictAdultChannels = (wSql: string) =>
  stores.transactionStore.isAdultEntitled ? wSql : addWsql(wSql, "(and adult!='1')")

/** Turns the ids of a collection into the list to show: numbered channels that are purchased or advertise a package. */
export const toChannelList = (
  items: readonly { id?: number }[],
  { orderBatches, mostWatchedParams }: ChannelOrder,
): Linear[] =>
  runInAction(() => {
    const { presentMostWatchedPeriod, presentMostWatchedCount } = mostWatchedParams
    const mostWatched = channelStats.getMostWatched(presentMostWatchedPeriod, presentMostWatchedCount)
    const channels = items
      .flatMap(({ id }) => addChannelStats(stores.linearRepository.getLinearById(id), mostWatched) ?? [])
      .filter(channel => channel.channelNumber && (channel.isPurchased || channel.data.representPackage))
    return sortByOrderBatches(channels, orderBatches)
  })

/** Throws for an empty list, unless nobody is signed in: a screen may still ask for its channels after a sign-out. */
export const requireChannels = (channels: readonly Linear[]) => {
  const isSignedOut = stores.loginStore.isAnonymous && !stores.linearRepository.hasEntitlements
  if (channels.length === 0 && !isSignedOut) throw new Error(NoChannelsErrorMessage)
}
