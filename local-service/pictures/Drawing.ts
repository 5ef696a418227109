import type { Random } from '../catalogue/random'
import type { Palette } from './palettes'

type Stop = [offset: number, colour: string, opacity?: number]
type Point = readonly [x: number, y: number]

export const round = (value: number) => Math.round(value * 10) / 10

/** Builds an SVG document. All pictures are 900 units high, whatever their ratio. */
export class Drawing {
  readonly height = 900
  private frame: { x: number; y: number; scale: number } | undefined
  private definitions = ''
  private body = ''
  private ids = 0

  constructor(readonly width: number) {}

  add(markup: string) {
    this.body += markup
  }

  /** Wraps whatever `draw` adds in a group with these attributes. */
  group(attributes: string, draw: () => void) {
    this.body += `<g ${attributes}>`
    draw()
    this.body += '</g>'
  }

  define(markup: (id: string) => string): string {
    const id = `d${this.ids++}`
    this.definitions += markup(id)
    return `url(#${id})`
  }

  /** A linear gradient. Its vector is relative to the shape's bounding box, and points down by default. */
  linear(stops: Stop[], [x1, y1, x2, y2] = [0, 0, 0, 1]): string {
    return this.define(
      id => `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${toStops(stops)}</linearGradient>`,
    )
  }

  radial(stops: Stop[]): string {
    return this.define(id => `<radialGradient id="${id}">${toStops(stops)}</radialGradient>`)
  }

  clip(markup: string): string {
    return this.define(id => `<clipPath id="${id}">${markup}</clipPath>`)
  }

  rect(x: number, y: number, width: number, height: number, fill: string, more = '') {
    this.body += `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" fill="${fill}" ${more}/>`
  }

  /** Fills everything below `top` from edge to edge. */
  wall(stops: Stop[], top = 0) {
    this.rect(0, top, this.width, this.height - top, this.linear(stops))
  }

  circle(x: number, y: number, radius: number, fill: string, more = '') {
    this.body += `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${fill}" ${more}/>`
  }

  ellipse(x: number, y: number, rx: number, ry: number, fill: string, more = '') {
    this.body += `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="${fill}" ${more}/>`
  }

  path(d: string, fill: string, more = '') {
    this.body += `<path d="${d}" fill="${fill}" ${more}/>`
  }

  line(d: string, colour: string, width: number, more = '') {
    this.body += `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${round(width)}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`
  }

  polygon(points: readonly Point[], fill: string, more = '') {
    this.path(`${toPath(points)}Z`, fill, more)
  }

  /** A soft light: cheap, as it is a gradient and no blur. */
  glow(x: number, y: number, radius: number, colour: string, opacity: number, stretch = 1) {
    const fill = this.radial([
      [0, colour, opacity],
      [0.25, colour, opacity * 0.55],
      [0.6, colour, opacity * 0.14],
      [1, colour, 0],
    ])
    this.ellipse(x, y, radius * stretch, radius, fill)
  }

  /** Zooms in, centred on a point as far as the edges allow. */
  zoomIn(x: number, y: number, scale: number) {
    const within = (at: number, size: number) => Math.max(0, Math.min(size - size / scale, at - size / scale / 2))
    this.frame = { x: within(x, this.width), y: within(y, this.height), scale }
  }

  toSvg(width: number, height: number): string {
    const { x, y, scale } = this.frame ?? { x: 0, y: 0, scale: 1 }
    // The renderer puts an element with `opacity` on its own layer. That is slow, and a layer far outside the picture
    // crashes the process. Fill and stroke opacity look the same.
    const body = this.body.replace(/ opacity="([^"]+)"/g, ' fill-opacity="$1" stroke-opacity="$1"')
    const view = [x, y, this.width / scale, this.height / scale].map(round).join(' ')
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view}" preserveAspectRatio="xMidYMid slice"><defs>${this.definitions}</defs>${body}</svg>`
  }
}

const toStops = (stops: Stop[]) =>
  stops
    .map(([offset, colour, opacity = 1]) => {
      const see = opacity === 1 ? '' : ` stop-opacity="${Math.round(opacity * 1000) / 1000}"`
      return `<stop offset="${offset}" stop-color="${colour}"${see}/>`
    })
    .join('')

const toPath = (points: readonly Point[]) => `M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}`

/** The parameters of a scene. */
export interface Look {
  palette: Palette
  random: Random
  /** The x position of the main subject. */
  focus: number
  horizon: number
}

export type Scene = (drawing: Drawing, look: Look) => void
