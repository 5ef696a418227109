/*
 * Turns tracks and shot names into paths of MP4 files in the media folder beside this module,
 * where the scripts in `make` also write them, and keeps parsed clips in memory by path.
 */
import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { getOrAdd } from '../getOrAdd'
import { type Clip, readClip } from './mp4/readClip'
import type { AudioTrack, VideoTrack } from './tracks'

const mediaPath = (name: string) => fileURLToPath(new URL(`./media/${name}.mp4`, import.meta.url))

export const shotPath = (track: VideoTrack, shot: string) => mediaPath(`${track.id}/${shot}`)

export const soundPath = (track: AudioTrack) => mediaPath(`sound/${track.language}`)

const clips = new Map<string, Clip>()

/** Each file is read once, when it is first needed. */
export const loadClip = (path: string) => getOrAdd(clips, path, () => readClip(readFileSync(path)))
