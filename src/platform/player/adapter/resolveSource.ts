import { createRepeater, HouseholdDeviceGetErrorCodeEnum, isAnswer } from '@integration'
import { catchError, map, type Observable, of } from 'rxjs'
import { AssetGetPlaybackContextAction } from '../../../../service-client/actions/asset'
import { RevudaAPIException, RevudaClientException } from '../../../../service-client/core/exceptions'
import {
  type RevudaDrmPlaybackPluginData,
  RevudaFairPlayPlaybackPluginData,
  type RevudaPlaybackContext,
  RevudaPlaybackContextOptions,
  type RevudaPlaybackSource,
} from '../../../../service-client/types/media'
import type { LoadOptions } from '../commands'
import type { LoadFailure } from '../events'
import type { DrmSettings, KeySystem, PlayerEngine } from '../PlayerEngine'
import type { CallService } from './serviceClient'

export interface Source {
  url: string
  drm: DrmSettings[]
  fileId?: number
  fileType?: string
}

export type Resolution = { source: Source } | { failure: LoadFailure }

type EngineAbilities = Pick<PlayerEngine, 'streamerType' | 'keySystems'>

/** The name of every failure that is the service's answer. */
const SERVICE_FAILURE = 'OTTError'

const CONTEXTS = { playback: 'PLAYBACK', start_over: 'START_OVER', catchup: 'CATCHUP' } as const

const KEY_SYSTEMS: Record<string, KeySystem> = {
  WIDEVINE: 'widevine',
  WIDEVINE_CENC: 'widevine',
  PLAYREADY: 'playready',
  PLAYREADY_CENC: 'playready',
  FAIRPLAY: 'fairplay',
  CUSTOM_DRM: 'clearkey',
}

const toDrmSettings = (drm: RevudaDrmPlaybackPluginData, { keySystems }: EngineAbilities): DrmSettings[] => {
  const keySystem = KEY_SYSTEMS[drm.scheme ?? '']
  if (!keySystem || !keySystems.includes(keySystem) || !drm.licenseURL) return []
  const certificate = drm instanceof RevudaFairPlayPlaybackPluginData ? drm.certificate : undefined
  return [{ keySystem, licenseUrl: drm.licenseURL, certificate }]
}

const toPlayable = ({ id, url, type, format, drm }: RevudaPlaybackSource, engine: EngineAbilities): Source[] => {
  const usableDrm = drm.flatMap(entry => toDrmSettings(entry, engine))
  if (!url || (format && format !== engine.streamerType) || (drm.length > 0 && usableDrm.length === 0)) return []
  return [{ url, drm: usableDrm, fileId: id, fileType: type }]
}

const chooseSource = (context: RevudaPlaybackContext, format: string | undefined, engine: EngineAbilities) => {
  if (context.actions.some(({ type }) => type === 'BLOCK')) {
    const code = context.messages.find(message => message.code && message.code !== 'OK')?.code ?? 'Blocked'
    return { failure: { code, name: SERVICE_FAILURE } }
  }
  const playable = context.sources.flatMap(source => toPlayable(source, engine))
  const source = playable.find(({ fileType }) => fileType === format) ?? playable[0]
  return source ? { source } : { failure: { code: 'NoPlayableSource', name: 'SourceError' } }
}

/**
 * A general code leaves open whether the asset plays, so it is tried again. An expired session isn't: it has just been
 * renewed, and each try would renew it once more.
 */
const isFinal = (code: string): boolean => isAnswer(code) || code === HouseholdDeviceGetErrorCodeEnum.ExpiredZs

/** Only the code is passed on: a message may quote the request, and with it the token. */
const toFailure = (error: unknown): LoadFailure => {
  if (error instanceof RevudaAPIException)
    return { code: error.code, name: isFinal(error.code) ? SERVICE_FAILURE : 'RequestError' }
  return { code: error instanceof RevudaClientException ? error.code : 'UnreadableReply', name: 'RequestError' }
}

const repeat = createRepeater()

/** Asks the service where an asset plays. The engine decides the streamer type, whichever the load names. */
export const resolveSource = (
  callService: CallService,
  assetId: string,
  { assetType, playbackContextType, protocol, urlType, format }: LoadOptions,
  engine: EngineAbilities,
): Observable<Resolution> => {
  const contextDataParams = new RevudaPlaybackContextOptions({
    context: CONTEXTS[playbackContextType],
    streamerType: engine.streamerType,
    mediaProtocol: protocol,
    urlType,
  })
  const action = new AssetGetPlaybackContextAction({ assetId, assetType, contextDataParams })
  return callService(client => repeat(client.request(action), () => client.request(action))).pipe(
    map((context): Resolution => chooseSource(context, format, engine)),
    catchError(error => of({ failure: toFailure(error) })),
  )
}
