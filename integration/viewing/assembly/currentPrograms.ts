import { runInAction } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import type { NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import { getChannelLogoList } from '../../catalogue/assets/seriesGroups'
import type { Linear } from '../../catalogue/entities/Linear'
import type { PlayableAsset } from '../../catalogue/entities/PlayableAsset'
import { firstValue } from '../../foundation/client/firstValue'
import { maskSecrets } from '../../foundation/privacy/mask'
import { getCurrentProgramByLinearList } from '../liveTv/getCurrentProgramByLinearList'
import { findNotFoundForLinearIdList } from '../liveTv/notFoundProgram'
import { addPermanentProgramsToMosaicPrograms, isMosaicSupported } from './mosaicEvents'

/** The programme itself, or the channel's regular programme where a mosaic stands in for it. */
export const chooseProgram = (program: NormalizedProgram, keepMosaicProgram: boolean) =>
  keepMosaicProgram || !isMosaicSupported() ? program : (program.permanentProgram ?? program)

/** Makes each channel's programme among `programs` its current one. */
export const mapLinearsToCurrentQelPrograms = <List extends readonly Linear[]>(
  linears: List,
  programs: readonly NormalizedProgram[] | undefined,
  resetMissing = true,
  keepMosaicProgram = false,
) => {
  const notFoundLinears: Linear[] = []
  runInAction(() => {
    for (const linear of linears) {
      const { id } = linear
      const found = programs?.find(
        ({ linearAssetId, permanentProgram }) => linearAssetId === id || permanentProgram?.linearAssetId === id,
      )
      if (found) {
        linear.setupCurrentProgram(chooseProgram(found, keepMosaicProgram))
      } else {
        if (resetMissing) linear.currentProgram = undefined
        notFoundLinears.push(linear)
      }
    }
  })
  return { linears, notFoundLinears }
}

const findRunningPrograms = (linears: readonly Linear[], moment: number) =>
  linears.flatMap(({ currentProgram }) => {
    const program = currentProgram?.data
    return program && program.startDate <= moment && moment < program.endDate ? program : []
  })

/**
 * Sets what each channel shows at a moment.
 * @param fillGaps A channel without a programme gets one that is marked `notFound`.
 * @param keepMosaicProgram A mosaic is not replaced by the channel's regular programme.
 * @param rethrowErrors Without it, a failed search counts as none on air. Either way a programme that still runs stays.
 */
export const addCurrentProgramToLinear = async <List extends readonly Linear[]>(
  linears: List,
  liveTimestamp = getNow(),
  fillGaps = false,
  keepMosaicProgram = false,
  rethrowErrors = false,
) => {
  const programs = await firstValue(
    getCurrentProgramByLinearList({
      linearIdList: linears.map(({ id }) => id),
      liveTimestamp,
      allDayEpg: false,
      loadMosaicPrograms: isMosaicSupported(),
      rethrowErrors: true,
    }),
  ).catch(error => {
    if (rethrowErrors) throw error
    console.error(maskSecrets(error))
    return findRunningPrograms(linears, liveTimestamp)
  })
  const { notFoundLinears } = mapLinearsToCurrentQelPrograms(linears, programs, !fillGaps, keepMosaicProgram)
  if (fillGaps && notFoundLinears.length > 0) {
    const ids = notFoundLinears.map(({ id }) => id)
    const gaps = await firstValue(findNotFoundForLinearIdList(ids, liveTimestamp))
    mapLinearsToCurrentQelPrograms(notFoundLinears, gaps, true, keepMosaicProgram)
  }
  await addPermanentProgramsToMosaicPrograms(linears.flatMap(({ currentProgram }) => currentProgram?.data ?? []))
  return linears
}

/** Sets `linearIdList` to the channels that air the playable's series. */
export const addLinearsToCatchupSeries = async (playable: PlayableAsset) => {
  const { seriesId } = playable.data
  if (seriesId) playable.linearIdList = await firstValue(getChannelLogoList(seriesId))
}
