import { runInAction } from 'mobx'
import { of, switchMap } from 'rxjs'
import { addChannelStats } from '../../catalogue/assets/addChannelStats'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { Linear } from '../../catalogue/entities/Linear'
import { stores } from '../../container'
import { NoChannelsErrorMessage } from '../../foundation/errors/QelError'
import { addWsql } from '../../foundation/wsql/addWsql'
import { channelStats } from './ChannelStatsStore'
import { type ChannelRailQuery, getChannelRailV2 } from './getChannelRailV2'
import { sortByOrderBatches } from './sortByOrderBatches'

export type MostWatchedParams = CategoryNode['mostWatched']

interface ChannelOrder {
  orderBatches: readonly string[]
  mostWatchedParams: MostWatchedParams
}

/**
 * The channels of a collection, without the adult ones unless the household has a plan with them. Until its plans are
 * known, the list is that of the last start, which the device may still have.
 */
export const getChannelsOfPlans = (query: ChannelRailQuery) => {
  const { isAdultEntitled, wasAdultEntitled } = stores.transactionStore
  if (isAdultEntitled || wasAdultEntitled) return getChannelRailV2(query)
  return getChannelRailV2({ ...query, wSql: addWsql(query.wSql, "(and adult!='1')") }).pipe(
    // The plan may have come meanwhile.
    switchMap(rail => (stores.transactionStore.isAdultEntitled ? getChannelRailV2(query) : of(rail))),
  )
}

interface ShownList {
  entitledIds: ReadonlySet<number> | undefined
  isAdultEntitled: boolean
  channels: Linear[]
}

/** By the operator's list. Most keys look channels up outside reactions, where a computed value is not cached. */
const shownLists = new WeakMap<readonly Linear[], ShownList>()

/**
 * What the household sees of a list: the channels that it may watch, and those that advertise a package. Call it where
 * the list is shown, in a computed value: rights come and go while a device is on.
 */
export const getShownChannels = (channels: readonly Linear[]): Linear[] => {
  const { entitledIds } = stores.linearRepository
  const { isAdultEntitled } = stores.transactionStore
  const known = shownLists.get(channels)
  if (known && known.entitledIds === entitledIds && known.isAdultEntitled === isAdultEntitled) return known.channels
  const shown = channels.filter(
    ({ id, data }) => (entitledIds?.has(id) || data.representPackage) && (isAdultEntitled || !data.adult),
  )
  shownLists.set(channels, { entitledIds, isAdultEntitled, channels: shown })
  return shown
}

/** Turns the ids of a collection into the operator's list: all numbered channels, in the order in which they show. */
export const toChannelList = (
  items: readonly { id?: number }[],
  { orderBatches, mostWatchedParams }: ChannelOrder,
): Linear[] =>
  runInAction(() => {
    const { presentMostWatchedPeriod, presentMostWatchedCount } = mostWatchedParams
    const mostWatched = channelStats.getMostWatched(presentMostWatchedPeriod, presentMostWatchedCount)
    const channels = items
      .flatMap(({ id }) => addChannelStats(stores.linearRepository.getLinearById(id), mostWatched) ?? [])
      .filter(({ channelNumber }) => channelNumber)
    return sortByOrderBatches(channels, orderBatches)
  })

/** Throws for an empty list, unless nobody is signed in: a screen may still ask for its channels after a sign-out. */
export const requireChannels = (channels: readonly Linear[]) => {
  const isSignedOut = stores.loginStore.isAnonymous && !stores.linearRepository.hasEntitlements
  if (channels.length === 0 && !isSignedOut) throw new Error(NoChannelsErrorMessage)
}
