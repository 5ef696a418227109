import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { renderAsync } from '@resvg/resvg-js'
import type { Drawing } from '../../pictures/Drawing'
import { drawPicture } from '../../pictures/drawPicture'
import { findSubject } from '../../pictures/subjects'
import { shotPath } from '../clips'
import { SEGMENT_SECONDS } from '../Stream'
import { MOSAIC_TILES, mosaicShot, SCENERY, SHOT_SECONDS, tutorialShot } from '../shots'
import { FRAME_RATE, VIDEO_TIMESCALE, VIDEO_TRACKS } from '../tracks'
import { ffmpeg } from './ffmpeg'
import { drawTutorialCard, TUTORIAL_CARDS } from './tutorialCards'

const WIDTH = 1280
const HEIGHT = 720
const FRAMES = SHOT_SECONDS * FRAME_RATE
const FRAMES_PER_SEGMENT = SEGMENT_SECONDS * FRAME_RATE

/** The encoder's constant rate factor by picture height; lower is better. */
const QUALITY: Record<number, number> = { 720: 26, 540: 31, 360: 33 }

/** Added to the rate factor of the multiviews' shots: they are rarely watched, and their crowds cost many bits. */
const MULTIVIEW_SAVING = 4

const TILE_SHOTS = [...MOSAIC_TILES.values()].flat()

/** Where the mosaic screen expects four tiles, at 1920 × 1080. */
const TILE_GRID = { x: 160, y: 90, width: 800, height: 450, columns: 2 }
const TILE_MARGIN = 4

/** Repeats a still for the length of a shot. */
const HOLD = `loop=${FRAMES - 1}:1,setpts=N/${FRAME_RATE}/TB`

/**
 * One pixel per frame, which compresses best. Every other shot pans to the left. A tile's channel repeats its shot, so
 * that one pans there and back.
 */
const pan = (shot: string) => {
  const oneWay = SCENERY.indexOf(shot) % 2 ? `${FRAMES}-n` : 'n'
  const x = TILE_SHOTS.includes(shot) ? `${FRAMES / 4}+abs(n-${FRAMES / 2})` : oneWay
  return `${HOLD},crop=${WIDTH}:${HEIGHT}:${x}:0`
}

const mosaic = (tiles: string[]) => {
  const { x, y, width, height, columns } = TILE_GRID
  const steps = tiles.map((shot, index) => {
    const left = x + (index % columns) * width + TILE_MARGIN
    const top = y + Math.floor(index / columns) * height + TILE_MARGIN
    const size = `${width - 2 * TILE_MARGIN}:${height - 2 * TILE_MARGIN}`
    return `[ground];[${index}]${pan(shot)},scale=${size}[tile];[ground][tile]overlay=${left}:${top}:format=rgb`
  })
  return `color=0x0b0d1a:1920x1080:${FRAME_RATE},format=rgb24${steps.join('')}`
}

const encode = (shot: string, stills: string[], filter: string, { frames = FRAMES, saving = 0 } = {}) =>
  Promise.all(
    VIDEO_TRACKS.map(track =>
      ffmpeg(
        stills.flatMap(still => ['-framerate', String(FRAME_RATE), '-i', still]),
        [
          `-filter_complex ${filter},scale=${track.width}:${track.height}:flags=lanczos:out_color_matrix=bt709,setsar=1`,
          `-frames:v ${frames} -r ${FRAME_RATE} -video_track_timescale ${VIDEO_TIMESCALE}`,
          '-pix_fmt yuv420p -colorspace bt709 -color_primaries bt709 -color_trc bt709 -color_range tv',
          `-c:v libx264 -profile:v high -level 3.1 -preset slow -tune animation -bf 3`,
          `-crf ${(QUALITY[track.height] ?? 0) + saving}`,
          // `stitchable` gives all shots of a rendition the same headers, so one initialisation segment serves them all.
          `-x264-params keyint=${FRAMES_PER_SEGMENT}:min-keyint=${FRAMES_PER_SEGMENT}:scenecut=0:aq-mode=3:stitchable=1`,
          // Drops the encoder's note of its settings.
          '-bsf:v filter_units=remove_types=6',
        ],
        shotPath(track, shot),
      ),
    ),
  )

export const makeShots = async (scratchFolder: string) => {
  const stillOf = (shot: string) => join(scratchFolder, `${shot}.png`)
  const saveStill = async (shot: string, drawing: Drawing, width: number) => {
    const image = await renderAsync(drawing.toSvg(width, HEIGHT), { font: { loadSystemFonts: false } })
    await writeFile(stillOf(shot), image.asPng())
  }

  for (const shot of new Set([...SCENERY, ...TILE_SHOTS])) {
    const width = WIDTH + FRAMES
    await saveStill(shot, drawPicture(findSubject(shot), '16x9', width / HEIGHT), width)
    await encode(shot, [stillOf(shot)], pan(shot), { saving: SCENERY.includes(shot) ? 0 : MULTIVIEW_SAVING })
  }
  for (const [number, tiles] of MOSAIC_TILES)
    await encode(mosaicShot(number), tiles.map(stillOf), mosaic(tiles), { saving: MULTIVIEW_SAVING })
  for (const isGerman of [false, true])
    for (const [index, card] of TUTORIAL_CARDS.entries()) {
      const shot = tutorialShot(index, isGerman)
      await saveStill(shot, drawTutorialCard(card, isGerman), WIDTH)
      await encode(shot, [stillOf(shot)], HOLD, { frames: FRAMES_PER_SEGMENT })
    }
}
