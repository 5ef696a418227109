import { runInAction } from 'mobx'
import { RevudaAssetType } from '../../../service-client/types/assets'
import { readBookmarks } from '../../catalogue/assets/bookmarks'
import type { Bookmark } from '../../catalogue/entities/AssetState'
import type { PlayableAsset } from '../../catalogue/entities/PlayableAsset'
import type { Program } from '../../catalogue/entities/Program'
import { firstValue } from '../../foundation/client/firstValue'
import { codeOf } from '../../foundation/errors/codeOf'
import { isAnswer } from '../../foundation/errors/isAnswer'
import { GatheredLoads } from '../../foundation/loads/GatheredLoads'

interface Target {
  /** Gets the bookmark of its record's id. */
  owner: { data: { id?: number }; bookmark: Bookmark | undefined }
  durationMs: number
}

const gatherBookmarks = (assetType: `${RevudaAssetType}`) =>
  new GatheredLoads(
    async (ids: readonly number[]) => (await firstValue(readBookmarks(ids.join(','), assetType)))?.objects ?? [],
  )

/** The service keeps the bookmarks of each type apart. */
const bookmarkLoads = new Map<`${RevudaAssetType}`, ReturnType<typeof gatherBookmarks>>()

/** Asked for, without an answer so far. */
const unanswered = new WeakSet<Target['owner']>()

/** False while the service hasn't answered: there may be a bookmark, or a newer one. */
export const isBookmarkRead = (owner: Target['owner']): boolean => !unanswered.has(owner)

const addBookmarks = async (targets: readonly Target[], assetType: `${RevudaAssetType}`) => {
  const ids = targets.flatMap(({ owner }) => owner.data.id || [])
  const loads = bookmarkLoads.get(assetType) ?? gatherBookmarks(assetType)
  bookmarkLoads.set(assetType, loads)
  for (const { owner } of targets) unanswered.add(owner)
  // Missing bookmarks keep nothing from being shown or played.
  const bookmarks = await loads.load(ids).catch(error => (isAnswer(codeOf(error)) ? [] : undefined))
  if (!bookmarks) return
  runInAction(() => {
    for (const { owner, durationMs } of targets) {
      unanswered.delete(owner)
      const found = bookmarks.find(({ id }) => Number(id) === owner.data.id)
      if (!found) continue
      const { id, position = 0, finishedWatching } = found
      owner.bookmark = { assetId: Number(id), position, finishedWatching, duration: durationMs / 1000 }
    }
  })
}

/** One request for all. A playable that has no bookmark on the service keeps its present one. */
export const addBookmarkToPlayable = async <List extends readonly PlayableAsset[]>(
  playables: List,
  assetType: `${RevudaAssetType}` = RevudaAssetType.epg,
) => {
  await addBookmarks(
    playables.map(owner => ({ owner, durationMs: Number(owner.data.duration) })),
    assetType,
  )
  return playables
}

/** Sets the bookmarks of the programmes' recordings, and returns those recordings. */
export const addBookmarkToRecords = async (programs: readonly Program[]) => {
  const targets = programs.flatMap(({ record, data }) => (record ? { owner: record, durationMs: data.duration } : []))
  await addBookmarks(targets, RevudaAssetType.recording)
  return targets.map(({ owner }) => owner)
}
