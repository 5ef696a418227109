/*
 * Keeps each user's viewing positions and derives the watch history and the next episode from
 * them. Players report through bookmark.add, which updates the household's active playbacks and
 * stores one bookmark per asset in the user's map. The history actions have no store of their own:
 * they read the same map, match it with the catalogue and return the bookmarks in another form.
 * Clearing the history therefore deletes the positions too.
 */
import { MEDIA_TYPES } from '../catalogue/mediaTypes'
import { searchAssets } from '../query/searchAssets'
import { idList } from '../server/params'
import type { ServiceActions, SessionContext } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { type Pager, UNPAGED, wireList, wireObject } from '../server/wireObject'
import { type AssetKind, type Bookmark, bookmarkKey, type Playback } from '../state/DemoState'
import { durationOf } from '../state/recordings'
import { notePlaying, noteStopped } from '../state/streaming'
import { isChannel } from '../streams/findStream'
import type { WireAsset } from '../wire'
import { findAsset } from './findAsset'
import { toSearchContext } from './searchContext'

interface BookmarkParams {
  bookmark?: { id?: string; type?: AssetKind; position?: number; playerData?: { action?: string } }
}

interface HistoryFilter {
  /** Media type numbers; 0 stands for programmes and 1 for recordings. */
  typeIn?: string
  assetIdIn?: string
  statusEqual?: string
  daysLessThanOrEqual?: number
  wSql?: string
}

/** From here on an asset counts as watched: most viewers skip the credits. */
const FINISHED_SHARE = 0.95

/** The player hasn't reached the viewer's position yet, or has lost it. */
const WITHOUT_POSITION = ['LOAD', 'ERROR']

/**
 * "ERROR" is in both lists: it ends the playback and leaves the stored position as it was.
 */
const END_OF_PLAYBACK = ['STOP', 'FINISH', 'ERROR']

const notePlayerAction = (action: string, asset: Playback['asset'], { user, session, now }: SessionContext) => {
  // Playbacks are kept per household, so nothing is noted for a user without one.
  if (!user.household) return
  const playback = { udid: session.udid, userId: user.id, asset }
  if (END_OF_PLAYBACK.includes(action)) noteStopped(user.household, playback)
  else notePlaying(user.household, playback, now)
}

export const bookmark: ServiceActions = {
  add: ({ bookmark: { id, type: kind = 'media', position = 0, playerData } = {} }: BookmarkParams, context) => {
    const asset = findAsset(kind, Number(id), context)
    if (!asset) throw new ServiceError('4039', `There is no asset ${id} to keep a position in`)
    const action = playerData?.action
    // This comes before the return below, so that watching a live channel also counts as a
    // playback.
    if (action) notePlayerAction(action, { kind, id: Number(id) }, context)
    // A live channel has no position to return to.
    if (isChannel(asset) || (action && WITHOUT_POSITION.includes(action))) return true
    // With a duration of 6000 seconds, position 5700 is enough to count as finished. If the
    // duration is unknown and thus 0, only the action "FINISH" does it. Storing replaces the
    // earlier bookmark, so going back to the start makes an asset unfinished again.
    const duration = assetDuration(asset)
    context.user.bookmarks.set(bookmarkKey(kind, Number(id)), {
      id: Number(id),
      kind,
      position: Math.max(0, Number(position) || 0),
      duration,
      finishedWatching: action === 'FINISH' || (duration > 0 && position >= duration * FINISHED_SHARE),
      watchedDate: context.now,
    })
    return true
  },

  list: (
    { filter = {} }: { filter?: { assetIdIn?: string; assetTypeEqual?: AssetKind; orderBy?: string } },
    { user },
  ) => {
    // Any order other than "POSITION_DESC" sorts from the smallest position up.
    const sign = filter.orderBy === 'POSITION_DESC' ? -1 : 1
    // Ids without a bookmark are left out, so the reply can be shorter than the list of ids.
    const bookmarks = idList(filter.assetIdIn)
      .flatMap(id => user.bookmarks.get(bookmarkKey(filter.assetTypeEqual ?? 'media', id)) ?? [])
      .sort((a, b) => sign * (a.position - b.position))
    // Callers ask for known ids, and for all of them at once.
    return wireList('RevudaBookmarkListResponse', bookmarks, UNPAGED, entry =>
      wireObject('RevudaBookmark', {
        id: String(entry.id),
        type: entry.kind,
        userId: user.id,
        position: entry.position,
        positionOwner: 'user',
        finishedWatching: entry.finishedWatching,
      }),
    )
  },
}

export const assethistory: ServiceActions = {
  list: ({ filter = {}, pager }: { filter?: HistoryFilter; pager?: Pager }, context) => {
    const entries = findHistory(filter, context)
    // Suppressing relies on the entries being sorted from newest to oldest, which findHistory has
    // done.
    const shown = asksToSuppress(context) ? newestPerSeries(entries) : entries
    return wireList('RevudaAssetHistoryListResponse', shown, pager, ({ bookmark }) => toHistory(bookmark))
  },

  clean: ({ filter = {} }: { filter?: HistoryFilter }, context) => {
    // The loop runs over a finished array, so deleting bookmarks doesn't disturb it. Without a
    // filter, everything that findHistory returns is deleted.
    for (const { bookmark } of findHistory(filter, context))
      context.user.bookmarks.delete(bookmarkKey(bookmark.kind, bookmark.id))
  },

  /** The episode to continue with: the one watched last, or the next one if that is finished. */
  getNextEpisode: ({ assetId }: { assetId?: number }, context) => {
    const seriesId = context.catalogue.assets.get(Number(assetId))?.metas.SeriesID?.value
    const episodes = [...context.catalogue.assets.values()]
      .filter(({ type, metas }) => type === MEDIA_TYPES.Episode && metas.SeriesID?.value === seriesId)
      .sort((a, b) => episodeOrder(a) - episodeOrder(b))
    // This list runs parallel to the episodes, with undefined for those not watched, so an index
    // is valid in both.
    const watched = episodes.map(({ id }) => context.user.bookmarks.get(bookmarkKey('media', id)))
    const latest = watched.reduce((latest, bookmark) => latestOf(latest, bookmark), undefined)
    // If the latest bookmark is at index 2, the position is 2, or 3 once that episode is finished.
    // With no bookmark it is 0, the first episode.
    const position = latest ? watched.indexOf(latest) + Number(latest.finishedWatching) : 0
    // Without this check, an asset that has no series would match all episodes that have none
    // either. After the last episode is finished, the position is past the end and the error
    // follows too.
    const episode = seriesId === undefined ? undefined : episodes[position]
    if (!episode) throw new ServiceError('4040', `Asset ${assetId} has no next episode`)
    // The next episode may have a bookmark of its own from earlier, which is then returned instead
    // of an unseen entry.
    return toHistory(watched[position] ?? { ...UNSEEN, id: episode.id, duration: assetDuration(episode) })
  },
}

const UNSEEN = { kind: 'media' as const, position: 0, finishedWatching: false, watchedDate: 0 }

/**
 * A missing bookmark counts as date 0, and with equal dates the first one stays.
 */
const latestOf = (a: Bookmark | undefined, b: Bookmark | undefined) =>
  (b?.watchedDate ?? 0) > (a?.watchedDate ?? 0) ? b : a

/**
 * Season 2, episode 3 becomes 20003, so seasons sort before episodes as long as episode numbers
 * stay below 10000.
 */
const episodeOrder = ({ metas }: WireAsset) =>
  Number(metas.SeasonNumber?.value ?? 0) * 10_000 + Number(metas.EpisodeNumber?.value ?? 0)

interface HistoryEntry {
  bookmark: Bookmark
  asset: WireAsset
}

const findHistory = (filter: HistoryFilter, context: SessionContext): HistoryEntry[] => {
  const types = idList(filter.typeIn)
  const ids = idList(filter.assetIdIn)
  const status = filter.statusEqual?.toLowerCase()
  // Dates are in seconds, so 50 days reach back 4,320,000. Without a limit, 0 lets all dates pass.
  const oldest = filter.daysLessThanOrEqual ? context.now - Number(filter.daysLessThanOrEqual) * 86_400 : 0
  // The asset object itself is the key, so the search must return the same objects that it was
  // given for their bookmarks to be found again.
  const byAsset = new Map<WireAsset, Bookmark>()
  for (const bookmark of context.user.bookmarks.values()) {
    const { id, kind, watchedDate, finishedWatching } = bookmark
    if (ids.length && !ids.includes(id)) continue
    if (watchedDate < oldest) continue
    // Any other status, such as "all", excludes nothing.
    if ((status === 'done' && !finishedWatching) || (status === 'progress' && finishedWatching)) continue
    const asset = findAsset(kind, id, context)
    // Bookmarks whose asset can no longer be found stay stored but don't appear in the history.
    if (asset) byAsset.set(asset, bookmark)
  }
  return searchAssets({ wsql: [filter.wSql], types, among: [...byAsset.keys()] }, toSearchContext(context))
    .map(asset => ({ asset, bookmark: byAsset.get(asset) as Bookmark }))
    .sort((a, b) => b.bookmark.watchedDate - a.bookmark.watchedDate)
}

/**
 * The wish is expressed by the mere presence of this filter type in a related profile.
 */
const asksToSuppress = ({ options: { responseProfile } }: SessionContext) =>
  responseProfile?.relatedProfiles?.some(({ filter }) => filter?.objectType === 'RevudaAssetHistorySuppressFilter')

/** Keeps only the most recently watched episode of each series. */
const newestPerSeries = (entries: HistoryEntry[]) => {
  const seen = new Set<unknown>()
  return entries.filter(({ asset }) => {
    const seriesId = asset.metas.SeriesID?.value
    // Assets outside a series, such as films, are all kept.
    if (!seriesId) return true
    const isNewest = !seen.has(seriesId)
    seen.add(seriesId)
    return isNewest
  })
}

const toHistory = ({ id, kind, position, duration, watchedDate, finishedWatching }: Bookmark) =>
  wireObject('RevudaAssetHistory', { assetId: id, assetType: kind, position, duration, watchedDate, finishedWatching })

/**
 * Assets with a linearAssetId get their length from durationOf, the others from their first media
 * file, or 0 if they have none.
 */
const assetDuration = (asset: WireAsset) =>
  asset.linearAssetId ? durationOf(asset) : Number(asset.mediaFiles[0]?.duration ?? 0)
