/*
 * Takes a snapshot of the player store and turns it into the fields that playback events share.
 * Nothing is cached, so the result describes the moment of the call.
 */
import { analyticsEvents, Program } from '@integration'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { isPhone } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import type { PlayMode } from '@/player/PlayMode'
import type { VideoTrack } from '@/player/tracks/Track'

const { MediaType, Orientation } = analyticsEvents

/**
 * The record has to cover every play mode, so a new mode doesn't compile without a media type.
 * With nothing playing the type is live.
 */
const MEDIA_TYPES: Record<PlayMode, analyticsEvents.MediaType> = {
  NONE: MediaType.live,
  LIVE: MediaType.live,
  STARTOVER: MediaType.startover,
  CATCHUP: MediaType.catchup,
  RECORDING: MediaType.recording,
  VOD: MediaType.vod,
}

/** A phone turns only for the player. */
const getOrientation = () =>
  navigationServices.getCurrentScreen() === Screens.PlayerScreen ? Orientation.landscape : Orientation.portrait

/**
 * The id is split at commas: "12,x,HD" gives the fileId "12" and the fileType "HD", and the middle
 * part is dropped. Without an id both stay undefined.
 */
const describeTrack = ({ id, width, height, playbackUrl }: VideoTrack & { playbackUrl?: string }) => {
  const [fileId, , fileType] = id ? id.split(',') : []
  return { fileId, fileType, mediaResolution: width && height ? `${width}x${height}` : undefined, playbackUrl }
}

/** What every playback event says about the current playback. */
export const collectPlayerPlaybackBaseData = (): analyticsEvents.PlaybackBaseData => {
  const { asset, videoTracks } = playerStore
  // A program goes by its `linearId` if it has one, anything else by its own id. The 0 left
  // without either makes sendAnalyticsByType drop actions and overlays.
  const program = asset instanceof Program ? asset : undefined
  const recordingId = program?.record?.data.id
  // The first track stands in while none is selected; with no tracks at all, the track fields are
  // left out.
  const track = videoTracks.find(({ isSelected }) => isSelected) ?? videoTracks[0]
  return {
    ...(isPhone && { screenOrientation: getOrientation() }),
    mediaId: program?.linearId || asset?.id || 0,
    mediaPosition: playerStore.normalizedCurrentTime,
    epgId: String(playerStore.currentProgramId),
    ...(recordingId ? { recordingId: String(recordingId) } : undefined),
    mediaType: MEDIA_TYPES[playerStore.currentPlayMode],
    bitrate: playerStore.videoBitrate,
    ...(track && describeTrack(track)),
  }
}
