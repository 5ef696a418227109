import { readFile, writeFile } from 'node:fs/promises'
import { TILE_LANGUAGES } from '../../catalogue/guide'
import { soundPath } from '../clips'
import { readClip } from '../mp4/readClip'
import { writeFragment } from '../mp4/writeFragment'
import { AAC_FRAME_SIZE, AUDIO_BITRATE, audioTrack, type Language, SAMPLE_RATE } from '../tracks'
import { ffmpeg } from './ffmpeg'

/** A whole number of AAC frames. */
const LOOP_SECONDS = 8
const LOOP_FRAMES = (LOOP_SECONDS * SAMPLE_RATE) / AAC_FRAME_SIZE

/** Whole hertz, so that the loop closes without a click. The first note is the loudest: tests tell languages by it. */
const CHORDS: Record<Language, number[]> = {
  en: [220, 330, 415, 554],
  de: [294, 370, 440, 659],
  fr: [165, 247, 415, 494],
  es: [392, 247, 294, 587],
}

/** A quiet chord, whose upper notes swell one after another. */
const chordExpression = ([root, ...upper]: number[]) => {
  const swell = (index: number) => `(1+sin(2*PI*(t/${LOOP_SECONDS}+${index / upper.length})))`
  const notes = upper.map((hertz, index) => `0.008*${swell(index)}*sin(2*PI*${hertz}*t)`)
  return [`0.03*sin(2*PI*${root}*t)`, ...notes].join('+')
}

export const makeSounds = async () => {
  for (const language of TILE_LANGUAGES) {
    const path = soundPath(audioTrack(language))
    const source = `aevalsrc=${chordExpression(CHORDS[language])}:s=${SAMPLE_RATE}:d=${3 * LOOP_SECONDS}`
    await ffmpeg(['-f', 'lavfi', '-i', source], [`-ac 2 -c:a aac -b:a ${AUDIO_BITRATE}`], path)
    // The encoder fades in and out, so only the middle third loops cleanly.
    const { init, samples } = readClip(await readFile(path))
    const loop = writeFragment({
      sequenceNumber: 1,
      decodeTime: 0,
      samples: samples.slice(LOOP_FRAMES, 2 * LOOP_FRAMES),
    })
    await writeFile(path, Buffer.concat([init, loop]))
  }
}
