/*
 * Links mosaic events with the regular programmes they replace, and the pictures of a mosaic with
 * the mosaic's own programme. Both functions collect external ids from the programmes, return
 * early if there are none, look up the matching records and write the links onto the programmes
 * they were given. Only the first one tries the guide's cache before it asks the service.
 */
import { runInAction } from 'mobx'
import type { NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import { getAssetsByExternalIds } from '../../catalogue/assets/getAssetsByExternalIds'
import { getAllCachedPrograms } from '../../catalogue/caches/epgCache'
import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { Program } from '../../catalogue/entities/Program'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { findMosaicIds } from '../liveTv/mosaicPrograms'

export const isMosaicSupported = (): boolean => stores.dmsStore.dms?.mosaicInfo.isMosaicSupported ?? false

const loadPrograms = async (externalIds: ReadonlySet<string>) => {
  const assets = (await firstValue(getAssetsByExternalIds([...externalIds]))) ?? []
  // The answer may hold other kinds of assets; only those with `mosaicInfo` can serve as
  // programmes here.
  return assets.filter(asset => 'mosaicInfo' in asset)
}

const findByExternalId = (programs: readonly NormalizedProgram[], id: string | undefined) =>
  id ? programs.find(({ externalId }) => externalId === id) : undefined

/** Gives each mosaic event the regular programme that it stands in for, as `permanentProgram`. */
export const addPermanentProgramsToMosaicPrograms = async <List extends readonly NormalizedProgram[]>(
  programs: List,
) => {
  const sourceIds = new Set(
    programs.flatMap(({ mosaicInfo: { isMosaicEvent, type, sourceProgramExternalId } }) =>
      isMosaicEvent === '1' && (type === 'hidden' || type === 'mosaic') ? sourceProgramExternalId || [] : [],
    ),
  )
  if (sourceIds.size === 0) return programs
  const cached = getAllCachedPrograms()
  const known = [...sourceIds].flatMap(id => findByExternalId(cached, id) ?? [])
  // Each id gives at most one cached programme, so equal numbers mean that all were found. With
  // two of three cached, all three are requested and the cached ones go unused.
  const sources = known.length === sourceIds.size ? known : await loadPrograms(sourceIds)
  for (const program of programs) {
    const source = findByExternalId(sources, program.mosaicInfo.sourceProgramExternalId)
    // A record that contained itself could not be persisted with the guide's cache.
    if (source) program.permanentProgram = source === program ? { ...source, permanentProgram: undefined } : source
  }
  return programs
}

/** Gives each picture of a mosaic the mosaic's own programme, as `mosaicProgram`. */
export const addMosaicProgramsToPrograms = async <List extends readonly Program[]>(programs: List) => {
  // Pictures of the same mosaic share its id, and the set asks for it once.
  const mosaicIds = new Set(findMosaicIds(programs.map(({ data }) => data)))
  if (mosaicIds.size === 0) return programs
  const mosaics = await loadPrograms(mosaicIds)
  // One action for the whole list, so that observers react once and not after each picture.
  runInAction(() => {
    for (const program of programs) {
      const mosaic = findByExternalId(mosaics, program.data.mosaicInfo.mosaicProgramExternalId)
      if (mosaic) program.mosaicProgram = creatorEntityStore(mosaic)
    }
  })
  return programs
}
