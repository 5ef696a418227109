/*
 * Decides whether an asset may play and answers with its sources or with a coded refusal. The
 * asset is looked up first, then come rights, availability, sources and free streams, and the
 * first failing check settles the answer. The stream address built near the start is what the
 * later checks and the source URLs work from. An unknown asset is an error, whereas a refusal is a
 * normal answer with no sources. Just before a successful answer, the device is noted as playing
 * in its household.
 */
import { FILES_FORMAT } from '../catalogue/mediaTypes'
import { GERMAN_TUTORIAL_ID, TUTORIAL_ID } from '../catalogue/tutorial'
import { activeEntitlements, findAccess } from '../commerce/access'
import type { SessionContext } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { wireObject } from '../server/wireObject'
import type { AssetKind } from '../state/DemoState'
import { recordingStatus } from '../state/recordings'
import { hasFreeStream, notePlaying } from '../state/streaming'
import { findFile, findStream, isChannel } from '../streams/findStream'
import { issueLicenceUrl } from '../streams/licence'
import { MANIFEST_FILES, type StreamAddress, type StreamerType, streamFolder } from '../streams/streamAddress'
import type { WireAsset, WireObject } from '../wire'
import { findAsset } from './findAsset'

interface PlaybackParams {
  assetId?: string
  assetType?: AssetKind
  contextDataParams?: { context?: string; streamerType?: string }
}

/**
 * The keys go out as message codes, so renaming one changes what clients receive.
 */
const REFUSALS = {
  NotEntitled: 'The household has not bought this',
  GeoBlocked: 'This can only be watched at home',
  ProgramNotStarted: 'The programme has not started yet',
  StartOverNotEnabled: 'This programme can’t be started over',
  CatchUpNotEnabled: 'This programme can’t be watched later',
  RecordingNotPlayable: 'Nothing has been recorded, or the recording is gone',
  NoFilesFound: 'There is no source for this context and streamer type',
  ConcurrencyLimitation: 'The household is watching on its maximum number of screens',
}

type Refusal = keyof typeof REFUSALS

/** `asset/getPlaybackContext`: where an asset plays, or why it doesn't. A device that gets sources counts as playing. */
export const getPlaybackContext = (
  { assetId, assetType: kind = 'media', contextDataParams }: PlaybackParams,
  context: SessionContext,
): WireObject => {
  const { user, session, now } = context
  // The player's requests name no language.
  const isGerman = user.dynamicData.get('display_language') === 'de'
  // The id is swapped before the lookup, so the asset, the stream address and the noted playback
  // refer to the German tutorial.
  const id = isGerman && Number(assetId) === TUTORIAL_ID ? GERMAN_TUTORIAL_ID : Number(assetId)
  const asset = findAsset(kind, id, context)
  if (!asset) throw new ServiceError('4039', `There is no asset ${assetId} of the type "${kind}"`)

  const playbackType = contextDataParams?.context ?? 'PLAYBACK'
  const address = { kind: streamKind(kind, asset, playbackType), id }
  // Rights come first: a programme that is neither bought nor started is refused as NotEntitled.
  const refusal = checkRights(asset, address, context) ?? checkAvailability(asset, address, playbackType, context)
  if (refusal) return refuse(refusal)

  const sources = findSources(asset, address, contextDataParams?.streamerType, context)
  if (!sources.length) return refuse('NoFilesFound')

  // Counting comes last, so a request refused for another reason takes up no stream. Users without
  // a household are not counted. The udid lets a device that already plays switch to something
  // else.
  if (user.household) {
    if (!hasFreeStream(user.household, session.udid, now)) return refuse('ConcurrencyLimitation')
    notePlaying(user.household, { udid: session.udid, userId: user.id, asset: { kind, id } }, now)
  }
  return wireObject('RevudaPlaybackContext', { sources, actions: [], messages: [] })
}

const refuse = (code: Refusal) =>
  wireObject('RevudaPlaybackContext', {
    sources: [],
    actions: [wireObject('RevudaAccessControlBlockAction', { type: 'BLOCK' })],
    messages: [wireObject('RevudaAccessControlMessage', { code, message: REFUSALS[code] })],
  })

/**
 * TRAILER decides before the asset's kind does, so a trailer gets its own kind of address and
 * skips the rights check below.
 */
const streamKind = (kind: AssetKind, asset: WireAsset, playbackType: string): StreamAddress['kind'] => {
  if (playbackType === 'TRAILER') return 'trailer'
  if (kind === 'media') return isChannel(asset) ? 'live' : 'vod'
  return kind === 'epg' ? 'programme' : 'recording'
}

const checkRights = (
  asset: WireAsset,
  { kind }: StreamAddress,
  { user, catalogue, now }: SessionContext,
): Refusal | undefined => {
  if (kind === 'trailer') return
  // A geo-blocked asset is refused even if the household has bought it.
  if (asset.geoBlockRuleId) return 'GeoBlocked'
  if (!findAccess(asset, activeEntitlements(user.household, now), catalogue)) return 'NotEntitled'
}

const checkAvailability = (
  { startDate = 0, enableStartOver, enableCatchUp }: WireAsset,
  { kind, id }: StreamAddress,
  playbackType: string,
  { user, now }: SessionContext,
): Refusal | undefined => {
  if (kind === 'programme') {
    // At the exact start the programme counts as started.
    if (now < startDate) return 'ProgramNotStarted'
    if (playbackType === 'START_OVER') return enableStartOver ? undefined : 'StartOverNotEnabled'
    // Everything but START_OVER lands here, so a programme asked for as PLAYBACK needs catch-up
    // rights too.
    return enableCatchUp ? undefined : 'CatchUpNotEnabled'
  }
  const recording = kind === 'recording' && user.household?.recordings.get(id)
  // A recording still in progress may play; a scheduled or deleted one may not.
  if (recording && !['RECORDING', 'RECORDED'].includes(recordingStatus(recording, now))) return 'RecordingNotPlayable'
}

/** The application asks for programmes and recordings under the file type of films. */
const FILE_TYPES = {
  live: FILES_FORMAT.LIVE,
  vod: FILES_FORMAT.VOD,
  programme: FILES_FORMAT.VOD,
  recording: FILES_FORMAT.VOD,
  trailer: FILES_FORMAT.TRAILER,
}

const findSources = (asset: WireAsset, address: StreamAddress, wanted: string | undefined, context: SessionContext) => {
  const stream = findStream(address, context)
  if (!stream) return []
  // Apple's devices, for which HLS is there, have no ClearKey.
  const offered: StreamerType[] = stream.key ? ['mpegdash'] : ['mpegdash', 'applehttp']
  return offered
    .filter(format => !wanted || format === wanted)
    .map(format =>
      wireObject('RevudaPlaybackSource', {
        id: findFile(asset, address.kind)?.id ?? address.id,
        assetId: asset.id,
        url: `${streamFolder(address)}/${MANIFEST_FILES[format]}`,
        type: FILE_TYPES[address.kind][0],
        duration: stream.length,
        format,
        // The local service has no TLS, and stands in for it: the application always asks for "https".
        protocols: 'http,https',
        drm: stream.key ? [clearKey(context)] : [],
      }),
    )
}

/**
 * Issued for the asking session, and sent along just with streams that have a key.
 */
const clearKey = ({ session }: SessionContext) =>
  wireObject('RevudaCustomDrmPlaybackPluginData', { scheme: 'CUSTOM_DRM', licenseURL: issueLicenceUrl(session) })
