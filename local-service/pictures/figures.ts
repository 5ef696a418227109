/*
 * Provides the small subjects that scenes are made of: people, trees and houses. Each is placed by
 * its x position and the ground it stands on, and grows upwards from there, which in SVG means
 * towards smaller y. People and houses are added to the drawing at once, whereas conifer only
 * returns path data for its caller to draw.
 */
import type { Drawing } from './Drawing'

/** Silhouettes drawn in a box 100 high, standing at 0,0 with the ground as base line. */
const FIGURES = {
  coat: 'M-4-100a9 9 0 0 1 9 9q0 6-3 9q11 3 13 12l5 30q1 5-2 6l-3-1l-1-4l-2 22q-1 5-2 17l-2 0l0-10l-4 0l0 10l-6 0l1-12l-5 0l0 12l-6 0q-1-10-2-17l-4-22l-2 6q-4 1-4-3l3-32q2-11 13-14q-3-3-3-9a9 9 0 0 1 9-9Z',
  standing:
    'M0-100a8 8 0 0 1 8 8q0 6-3 8q10 2 12 11l3 26q0 4-3 4t-3-4l-3-16l-1 18l1 45l-8 0l-3-40l-3 40l-8 0l1-45l-1-18l-3 16q0 4-3 4t-3-4l3-26q2-9 12-11q-3-2-3-8a8 8 0 0 1 8-8Z',
  walking:
    'M2-100a8 8 0 0 1 8 8q0 6-3 8q9 2 11 11l7 22q1 4-2 5t-4-3l-8-15l0 18l12 26l6 19l-8 1l-9-20l-10-15l-7 17l-14 19l-7-4l12-19l6-27l0-13l-7 16q-1 4-4 3t-2-5l7-24q3-8 11-9q-3-2-3-8a8 8 0 0 1 8-8Z',
  dress:
    'M0-100a8 8 0 0 1 8 8q1 8-3 9q9 2 11 10l4 25q0 4-3 4t-3-3l-4-15l-1 10l11 36q-3 3-7 4l-1 12l-5 0l-1-11l-10 0l-1 11l-5 0l-1-12q-4-1-7-4l11-36l-1-10l-4 15q0 3-3 3t-3-4l4-25q2-8 11-10q-4-1-3-9a8 8 0 0 1 8-8Z',
  child:
    'M0-70a9 9 0 0 1 9 9q0 5-3 8q7 2 8 9l2 17q0 3-2 3t-3-3l-2-10l0 10l1 27l-7 0l-2-22l-2 22l-7 0l1-27l0-10l-2 10q0 3-3 3t-2-3l2-17q1-7 8-9q-3-3-3-8a9 9 0 0 1 9-9Z',
  dancer:
    'M6-100a8 8 0 0 1 8 8q0 6-3 8l14-14l8-12q4-2 4 3l-8 14l-16 18l-1 14l14 14l20 6q3 3-1 5l-24-4l-14-10l-6 22l-2 28l-7 0l0-30l4-30l-4-14l-16 4l-16 10q-4 0-2-4l16-13l20-7q2-3 4-4q-4-3-4-8a8 8 0 0 1 8-8Z',
  runner:
    'M12-98a8 8 0 0 1 8 8q0 6-5 8l6 8l12 8l10-4q4 1 2 4l-12 7l-16-6l-4 12l14 16l-2 24l-8 0l-1-20l-18-12l-10 14l-22 4l-2-7l18-4l10-22l6-16l-10 2l-8 12q-4 2-4-2l8-16l20-5q0-8 4-9a8 8 0 0 1 4-4Z',
  musician:
    'M-2-100a8 8 0 0 1 8 8q0 6-3 8q9 2 11 10l2 14l26-14l2 4l-28 18l-4 4l0 8l4 40l-8 0l-4-38l-3 38l-8 0l1-44l-2-20l-3 10l8 6q1 4-3 3l-12-8l4-20q2-8 10-10q-3-2-3-8a8 8 0 0 1 8-8Z',
} as const

export type Figure = keyof typeof FIGURES

export const figure = (
  drawing: Drawing,
  kind: Figure,
  x: number,
  ground: number,
  height: number,
  fill: string,
  flip = false,
) => {
  // The shapes are 100 high, so a height of 250 gives a scale of 2.5. The child is smaller within
  // its box and comes out at about 70% of the height. A negative horizontal scale mirrors the
  // figure around x, so it stays in place.
  const scale = height / 100
  drawing.path(FIGURES[kind], fill, `transform="translate(${x} ${ground}) scale(${flip ? -scale : scale} ${scale})"`)
}

export const conifer = (x: number, ground: number, height: number, lean = 0): string => {
  const half = height * 0.19
  const tiers = 5
  const right: string[] = []
  const left: string[] = []
  for (let i = 0; i < tiers; i++) {
    // The tiers widen towards the ground, quickly at first. With a height of 500 and the ground at
    // 800, the first ends at y 392 and reaches 26 to each side, the last at y 760 and reaches 95.
    // The remaining 8% is the trunk.
    const [y, reach] = [ground - height + (height * 0.92 * (i + 1)) / tiers, half * ((i + 1) / tiers) ** 0.8]
    right.push(
      `${Math.round(x + lean + reach)} ${Math.round(y)}`,
      `${Math.round(x + reach * 0.45)} ${Math.round(y - 3)}`,
    )
    // The left side is built in reverse, as the outline runs down the right side and back up the
    // left. The lean moves the top and the tips of the branches, while the trunk stays at x.
    left.unshift(
      `${Math.round(x - reach * 0.45)} ${Math.round(y - 3)}`,
      `${Math.round(x + lean - reach)} ${Math.round(y)}`,
    )
  }
  return `M${Math.round(x + lean)} ${Math.round(ground - height)}L${right.join('L')}L${Math.round(x + 3)} ${ground}L${Math.round(x - 3)} ${ground}L${left.join('L')}Z`
}

/** A small house with two lit windows. */
export const house = (drawing: Drawing, x: number, ground: number, size: number, fill: string, window: string) => {
  const [w, h] = [size, size * 0.62]
  drawing.polygon(
    [
      [x - w / 2, ground],
      [x - w / 2, ground - h],
      [x - w * 0.28, ground - h * 1.7],
      [x + w * 0.28, ground - h * 1.7],
      [x + w / 2 + 3, ground - h],
      [x + w / 2, ground],
    ],
    fill,
  )
  // The chimney starts at twice the height of the walls and ends at 1.5 times, below the roof's
  // top edge at 1.7, so no gap shows.
  drawing.rect(x + w * 0.2, ground - h * 2, w * 0.1, h * 0.5, fill)
  drawing.rect(x - w * 0.3, ground - h * 0.72, w * 0.18, h * 0.34, window)
  drawing.rect(x + w * 0.06, ground - h * 0.72, w * 0.18, h * 0.34, window)
  // Drawn last, so that the light also falls on the walls around the windows.
  drawing.glow(x, ground - h * 0.5, size * 1.5, window, 0.35)
}
