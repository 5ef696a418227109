import type { EngineTracks, TrackKind } from '../PlayerEngine'
import type { ShakaPlayer, ShakaVideoTrack } from './shakaTypes'

/** What stays of the buffer when the rendition is changed on request, so that the picture doesn't stop. */
const SAFE_MARGIN_SECONDS = 2

const getRenditions = (player: ShakaPlayer): ShakaVideoTrack[] =>
  player.getVideoTracks().sort((a, b) => a.bandwidth - b.bandwidth)

export const readTracks = (player: ShakaPlayer): EngineTracks => {
  const variants = player.getVariantTracks()
  return {
    audio: player.getAudioTracks().map(({ active, label, language, channelsCount }) => ({
      isSelected: active,
      label: label ?? undefined,
      language,
      channelCount: channelsCount ?? undefined,
      bitrate: variants.find(variant => variant.language === language)?.audioBandwidth ?? undefined,
    })),
    text: player
      .getTextTracks()
      .map(({ active, label, language }) => ({ isSelected: active, label: label ?? undefined, language })),
    video: getRenditions(player).map(({ active, width, height, bandwidth }) => ({
      isSelected: active,
      width: width ?? undefined,
      height: height ?? undefined,
      bitrate: bandwidth,
    })),
  }
}

/** Switches adaptation off, as Shaka requires. */
const selectRendition = (player: ShakaPlayer, rendition: ShakaVideoTrack): void => {
  player.configure('abr.enabled', false)
  player.selectVideoTrack(rendition, true, SAFE_MARGIN_SECONDS)
}

export const selectTrack = (player: ShakaPlayer, kind: TrackKind, index: number | undefined): void => {
  if (kind === 'text') player.selectTextTrack(index === undefined ? null : player.getTextTracks()[index])
  if (index === undefined) return
  const audio = kind === 'audio' && player.getAudioTracks()[index]
  if (audio) player.selectAudioTrack(audio)
  const rendition = kind === 'video' && getRenditions(player)[index]
  if (rendition) selectRendition(player, rendition)
}

/** Shaka's limit counts sound and picture together, while the cap is for the picture alone. */
const SOUND_ALLOWANCE = 256_000

/**
 * Sets the cap (0 for none) and hands the choice of the rendition back to adaptation.
 * A rendition above the cap is left at once, not when the buffer has played out.
 */
export const applyMaxBitrate = (player: ShakaPlayer, bitrate: number): void => {
  const cap = bitrate || Number.POSITIVE_INFINITY
  const renditions = getRenditions(player)
  const best = renditions.findLast(({ bandwidth }) => bandwidth <= cap) ?? renditions[0]
  const current = renditions.find(({ active }) => active)
  if (best && current && current.bandwidth > best.bandwidth) selectRendition(player, best)
  // The top-level restrictions would end playback when no rendition fits; these fall back to the lowest.
  player.configure({ abr: { enabled: true, restrictions: { maxBandwidth: cap + SOUND_ALLOWANCE } } })
}
