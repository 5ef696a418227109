import { RevudaClientException } from '../../../service-client/core/exceptions'
import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaAssetType } from '../../../service-client/types/assets'
import type { NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import type { NormalizedAsset } from '../../catalogue/assets/assetToType'
import { getMediaAsset } from '../../catalogue/assets/getAssetById'
import { getAssetsByExternalIds } from '../../catalogue/assets/getAssetsByExternalIds'
import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { Playable } from '../../catalogue/entities/Entity'
import { Linear } from '../../catalogue/entities/Linear'
import { PlayableAsset } from '../../catalogue/entities/PlayableAsset'
import { Program } from '../../catalogue/entities/Program'
import { VodAsset } from '../../catalogue/entities/VodAsset'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { MINUTE_MS } from '../../foundation/constants/durations'
import { NETWORK_ERROR } from '../../foundation/constants/errorCodes'
import { awaitBriefly } from '../../foundation/loads/awaitBriefly'
import { serviceReturn } from '../../foundation/loads/ServiceReturn'
import { isParentalRatingUnclear } from '../../foundation/metadata/ratings'
import { endOfDay, startOfDay } from '../../foundation/utils/time'
import { addBookmarkToPlayable, addBookmarkToRecords } from '../assembly/bookmarks'
import { addCurrentProgramToLinear, chooseProgram } from '../assembly/currentPrograms'
import { addPermanentProgramsToMosaicPrograms, isMosaicSupported } from '../assembly/mosaicEvents'
import { addRentPossibilitiesToPlayable, addSubscriptionPossibilitiesToPlayable } from '../assembly/offers'
import { addCachedPurchaseToPlayable } from '../assembly/prices'
import { keepUnchanged } from '../guide/daySlices'
import { getCurrentProgramByLinearList } from '../liveTv/getCurrentProgramByLinearList'
import { backgroundDownloadEpg, findKnownProgram } from '../liveTv/getEpgDataV2'
import { getNotFoundProgramType } from '../liveTv/notFoundProgram'
import { PlayoutStoreV2Type } from './PlayoutParams'

/** How long a programme that nobody knows stands for the guide's: where it needs the PIN, and where it plays. */
const LOCKED_UNKNOWN_MS = 15 * MINUTE_MS
/** With only a minute left, the guide's day is loaded at once: in an outage, at each change of the channel. */
const PLAYING_UNKNOWN_MS = 2 * MINUTE_MS

/** Mostly all of it is there at once. If not, the picture goes first: whoever zaps notices each moment. */
export const ZAP_PATIENCE_MS = 200
const TITLE_PATIENCE_MS = 1000

/** The programme shows a whole mosaic, not one of its pictures. */
export const isMosaicProgram = ({ mosaicInfo }: NormalizedProgram) =>
  mosaicInfo.isMosaicEvent === '1' && mosaicInfo.type === 'mosaic'

/** Undefined for an asset that can't be played, such as a series. */
export const toPlayable = (record: NormalizedAsset | undefined): Playable | undefined => {
  const entity = record && creatorEntityStore(record)
  return entity instanceof PlayableAsset ? entity : undefined
}

export const findPlayableByExternalId = async (externalId: string | undefined) =>
  externalId ? toPlayable((await firstValue(getAssetsByExternalIds([externalId])))?.[0]) : undefined

export const findProgramByExternalId = async (externalId: string | undefined) => {
  const asset = await findPlayableByExternalId(externalId)
  return asset instanceof Program ? asset : undefined
}

/** A new entity with nothing but its record. */
export const findLinearById = async (id: number | undefined) => {
  const asset = id ? toPlayable(await firstValue(getMediaAsset(id))) : undefined
  return asset instanceof Linear ? asset : undefined
}

export const addBookmarkToPlayoutAsset = async <T extends PlayableAsset>(type: PlayoutStoreV2Type, asset: T) => {
  if (type === PlayoutStoreV2Type.CATCHUP || type === PlayoutStoreV2Type.START_OVER)
    await addBookmarkToPlayable([asset])
  else if (type === PlayoutStoreV2Type.NPVR && asset instanceof Program) await addBookmarkToRecords([asset])
  else if (type === PlayoutStoreV2Type.VOD && asset instanceof VodAsset)
    await addBookmarkToPlayable([asset], RevudaAssetType.media)
  return asset
}

/**
 * It may be for adults only, so a household with an age limit needs the PIN. At its end the guide is asked again: a channel
 * without any programme would stay without one.
 */
const createUnknownProgram = (linearId: number, startDate: number, hasLimit: boolean): NormalizedProgram => ({
  ...getNotFoundProgramType(linearId, startDate, startDate + (hasLimit ? LOCKED_UNKNOWN_MS : PLAYING_UNKNOWN_MS)),
  adult: hasLimit,
})

/**
 * An empty search looks like a gap in the guide, and a gap plays without the PIN. So for a household with an age limit the
 * service is asked for a gap once more, and when that fails and nothing is known, the household for the PIN. Only at a
 * programme's end, when all its viewers would ask, the guide's day does: `loadPlayingDay` has asked ahead.
 */
const lookUpProgramOnAir = async (
  linear: Linear,
  liveTimestamp: number,
  keepMosaicProgram: boolean,
  known?: NormalizedProgram,
  isOpening = false,
) => {
  await addCurrentProgramToLinear([linear], liveTimestamp, true, keepMosaicProgram)
  if (linear.currentProgram && !linear.currentProgram.data.notFound) return
  const { ageThreshold, noThresholdAge } = stores.parentalPinStore
  const hasLimit = ageThreshold !== undefined
  // Without any answer no picture comes either. So the channel waits for the service, and not for a PIN.
  if (isOpening && hasLimit && !linear.currentProgram && !(await serviceReturn.look()))
    throw new RevudaClientException(NETWORK_ERROR, 'The service is away')
  // Who has lifted the limit in the settings has one above all ages.
  const asksAgain = hasLimit && ageThreshold < Number(noThresholdAge) && liveTimestamp <= getNow()
  const program = await getFutureProgram(linear.id, liveTimestamp, keepMosaicProgram, true, asksAgain).then(
    found => found?.data,
    () => known ?? (hasLimit || isOpening ? createUnknownProgram(linear.id, liveTimestamp, hasLimit) : undefined),
  )
  if (!program) return
  linear.setupCurrentProgram(program)
  await addPermanentProgramsToMosaicPrograms([program])
}

const needsPin = ({ adult, parentalRating = 0, tags }: NormalizedProgram) => {
  const age = isParentalRatingUnclear(tags) ? Number.POSITIVE_INFINITY : parentalRating
  return adult || age > (stores.parentalPinStore.ageThreshold ?? Number.POSITIVE_INFINITY)
}

/** The operator has changed what is on air since the guide's day was loaded, which would bring the old back. */
const renewDay = (linearId: number, moment: number) => {
  const day = { startTime: startOfDay(moment), endTime: endOfDay(moment), loadMosaicPrograms: isMosaicSupported() }
  backgroundDownloadEpg([{ ...day, linearIdList: [linearId], forceUpdate: true }]).subscribe()
}

/**
 * The picture doesn't wait for what the guide knows, however old that is. When the service says something else later, the
 * player notices that the programme has changed, and asks for the PIN. A question for the PIN does wait: with no picture
 * behind it, nothing would take it back.
 */
const addProgramOnAir = async (linear: Linear, liveTimestamp: number, keepMosaicProgram: boolean) => {
  const known = findKnownProgram(linear.id, liveTimestamp, isMosaicSupported())
  // A channel that moves on to its next programme has a picture, and must be checked.
  const { isOpening } = stores.playoutStore
  if (!known) return lookUpProgramOnAir(linear, liveTimestamp, keepMosaicProgram, known, isOpening)
  linear.setupCurrentProgram(known)
  const shown = linear.currentProgram
  const look = async () => {
    const asked = linear.copy()
    await lookUpProgramOnAir(asked, liveTimestamp, keepMosaicProgram, known.notFound ? undefined : known)
    const found = asked.currentProgram
    if (!found || !shown || linear.currentProgram !== shown) return
    ;[linear.currentProgram] = keepUnchanged([found], [shown])
    if (linear.currentProgram !== shown && !found.data.notFound) renewDay(linear.id, liveTimestamp)
  }
  await (needsPin(known) ? look() : awaitBriefly(look(), ZAP_PATIENCE_MS, undefined))
}

/**
 * What a picture can do without. The service checks rights itself when it gives the stream's address, and the player goes
 * on at a place that comes late.
 */
const addExtras = (patienceMs: number, loads: readonly (Promise<unknown> | undefined)[]) =>
  Promise.all(loads.map(load => load && awaitBriefly(load, patienceMs, undefined)))

/** Adds the programme at the moment and, unless `skipRules` is set, the rules and the purchase state. */
export const addDataToPlayoutLinear = async (
  linear: Linear,
  liveTimestamp = getNow(),
  keepMosaicProgram = false,
  skipRules = false,
) => {
  await Promise.all([
    addProgramOnAir(linear, liveTimestamp, keepMosaicProgram),
    skipRules || addExtras(ZAP_PATIENCE_MS, [linear.setupRules(), addCachedPurchaseToPlayable(linear)]),
  ])
  return linear
}

export const addDataToPlayoutProgram = async <T extends Program>(program: T, type: PlayoutStoreV2Type) => {
  await Promise.all([
    addExtras(TITLE_PATIENCE_MS, [
      program.setupRules(),
      program.linear?.setupRules(),
      addSubscriptionPossibilitiesToPlayable(program, program.price),
      addCachedPurchaseToPlayable(program),
      addBookmarkToPlayoutAsset(type, program),
    ]),
    addPermanentProgramsToMosaicPrograms([program.data]),
  ])
  return program
}

export const addDataToPlayoutVod = async <T extends VodAsset>(asset: T, type: PlayoutStoreV2Type) => {
  await addExtras(TITLE_PATIENCE_MS, [
    addSubscriptionPossibilitiesToPlayable(asset, asset.price),
    addRentPossibilitiesToPlayable([asset]),
    addCachedPurchaseToPlayable(asset),
    asset.setupRules(),
    addBookmarkToPlayoutAsset(type, asset),
  ])
  return asset
}

/** What a channel shows at a moment, in milliseconds since 1970. */
export const getFutureProgram = async (
  linearId: number | undefined,
  liveTimestamp: number,
  keepMosaicProgram = false,
  rethrowErrors = false,
  forceUpdate = false,
): Promise<Program | undefined> => {
  if (!linearId) return undefined
  const loadMosaicPrograms = isMosaicSupported()
  const query = { linearIdList: [linearId], liveTimestamp, loadMosaicPrograms, rethrowErrors, forceUpdate }
  const [record] = (await firstValue(getCurrentProgramByLinearList(query))) ?? []
  return record && creatorEntityStore(chooseProgram(record, keepMosaicProgram))
}

/** A channel that is ready to play now. */
export const getLinear = async (id: number, keepMosaicProgram = false) => {
  const linear = await findLinearById(id)
  return linear ? addDataToPlayoutLinear(linear, getNow(), keepMosaicProgram) : null
}
