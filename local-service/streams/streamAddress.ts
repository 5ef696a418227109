const KINDS = ['vod', 'trailer', 'live', 'programme', 'recording'] as const

/** A programme's stream serves start-over while it grows, and catch-up once it is complete. */
export interface StreamAddress {
  kind: (typeof KINDS)[number]
  /** An asset's id, or a recording's. */
  id: number
}

export const MANIFEST_FILES = { mpegdash: 'manifest.mpd', applehttp: 'master.m3u8' }

export type StreamerType = keyof typeof MANIFEST_FILES

export const INIT_FILE = 'init.mp4'
export const PLAYLIST_FILE = 'playlist.m3u8'

export const segmentFile = (number: number | string) => `${number}.m4s`

/** Apple's player takes subtitles as plain files. */
export const subtitleFileName = (number: number) => `${number}.vtt`

/** Without the host, which the server adds to every `/media/…` in a reply. */
export const streamFolder = ({ kind, id }: StreamAddress) => `/media/${kind}/${id}`

export interface StreamFile extends StreamAddress {
  trackId?: string
  file: string
}

/** Reads `/media/KIND/ID/FILE` and `/media/KIND/ID/TRACK/FILE`. */
export const readStreamFile = (path: string): StreamFile | undefined => {
  const [, name, id, trackId, file] = /^\/media\/(\w+)\/(\d+)\/(?:([\w-]+)\/)?([\w.]+)$/.exec(path) ?? []
  const kind = KINDS.find(kind => kind === name)
  return kind && file ? { kind, id: Number(id), trackId, file } : undefined
}
