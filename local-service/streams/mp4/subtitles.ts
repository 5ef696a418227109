/*
 * Builds WebVTT subtitles as MP4 boxes in memory, with no clip to read. `subtitleInit` describes
 * the track, and `subtitleSample` wraps one text as a sample that `writeFragment` can put into a
 * media segment. Both count time in `SUBTITLE_TIMESCALE`, so a sample of 2 seconds lasts 2000
 * ticks.
 */
import { box, fullBox, int16, int32 } from './boxes'
import type { Sample } from './readClip'

export const SUBTITLE_TIMESCALE = 1000

const UNITY_MATRIX = int32(0x1_0000, 0, 0, 0, 0x1_0000, 0, 0, 0, 0x4000_0000)
const NO_TIMES = int32(0, 0)
const TRACK_ID = 1
const TRACK_IS_ENABLED = 0x7
const DATA_IS_IN_THIS_FILE = 0x1

/**
 * Other languages become `und`. Five bits a letter turn `eng` into 5, 14 and 7, packed as 0x15c7.
 */
const LANGUAGE_CODES: Record<string, string> = { en: 'eng', de: 'deu', fr: 'fra', es: 'spa' }

/** Three letters of five bits each. */
const packLanguage = (language: string) =>
  int16(
    [...(LANGUAGE_CODES[language] ?? 'und')].reduce((bits, letter) => (bits << 5) | (letter.charCodeAt(0) - 0x60), 0),
  )

/** The initialisation segment of a track whose samples are WebVTT cues. */
export const subtitleInit = (language: string): Buffer => {
  const sampleEntry = box('wvtt', Buffer.alloc(6), int16(1), box('vttC', Buffer.from('WEBVTT')))
  // The samples come in fragments, so these tables have a count of 0 and no entries.
  const emptyTables = ['stts', 'stsc', 'stco'].map(type => fullBox(type, 0, 0, int32(0)))
  const stbl = box(
    'stbl',
    fullBox('stsd', 0, 0, int32(1), sampleEntry),
    ...emptyTables,
    fullBox('stsz', 0, 0, int32(0, 0)),
  )
  const dinf = box('dinf', fullBox('dref', 0, 0, int32(1), fullBox('url ', 0, DATA_IS_IN_THIS_FILE)))
  const mdia = box(
    'mdia',
    fullBox('mdhd', 0, 0, NO_TIMES, int32(SUBTITLE_TIMESCALE, 0), packLanguage(language), int16(0)),
    fullBox('hdlr', 0, 0, int32(0), Buffer.from('text'), Buffer.alloc(13)),
    box('minf', fullBox('nmhd', 0, 0), dinf, stbl),
  )
  const tkhd = fullBox(
    'tkhd',
    0,
    TRACK_IS_ENABLED,
    NO_TIMES,
    int32(TRACK_ID, 0, 0, 0, 0, 0, 0),
    UNITY_MATRIX,
    int32(0, 0),
  )
  const mvhd = fullBox(
    'mvhd',
    0,
    0,
    NO_TIMES,
    int32(SUBTITLE_TIMESCALE, 0, 0x1_0000, 0x100_0000, 0, 0),
    UNITY_MATRIX,
    Buffer.alloc(24),
    int32(TRACK_ID + 1),
  )
  // Fragments name no sample description, so the 1 after the track's ID makes them use the `wvtt`
  // entry. `TRACK_ID` must equal the one in writeFragment.ts.
  const mvex = box('mvex', fullBox('trex', 0, 0, int32(TRACK_ID, 1, 0, 0, 0)))
  return Buffer.concat([
    box('ftyp', Buffer.from('iso6'), int32(0), Buffer.from('iso6dash')),
    box('moov', mvhd, box('trak', tkhd, mdia), mvex),
  ])
}

export const subtitleSample = (text: string, seconds: number): Sample => ({
  data: box('vttc', box('payl', Buffer.from(text))),
  duration: seconds * SUBTITLE_TIMESCALE,
  flags: 0,
  compositionOffset: 0,
})
