import { Resvg } from '@resvg/resvg-js'
import sharp from 'sharp'
import { Drawing } from '../pictures/Drawing'
import { write } from '../pictures/lettering'
import type { HttpReply } from '../server/Endpoints'
import { COLOURS } from './design'
import { drawIcon, isIcon } from './icons'

const ICON_SIZE = 96
const LARGEST_ICON = 1024

const render = (svg: string, width: number) =>
  new Resvg(svg, { fitTo: { mode: 'width', value: width }, font: { loadSystemFonts: false } }).render()

const png = (svg: string, width: number): HttpReply => ({
  headers: { 'content-type': 'image/png', 'cache-control': 'public, max-age=3600' },
  body: render(svg, width).asPng(),
})

/** A size of 0 means the default size. */
export const drawIconFile = async (name: string, size: number) =>
  isIcon(name) ? png(drawIcon(name), Math.min(size || ICON_SIZE, LARGEST_ICON)) : undefined

const POSTERS = new Map([
  ['default-image-landscape.png', [960, 540]],
  ['default-image-portrait.png', [640, 960]],
])

/** The fallback picture of assets without an image. */
export const drawDefaultPoster = async (file: string) => {
  const [width, height] = POSTERS.get(file) ?? []
  if (!width || !height) return undefined
  const [x, y] = [width / 2, height / 2]
  const size = Math.min(width, height) * 0.2
  return png(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
      <defs>
        <linearGradient id="wall" x2="0" y2="1"><stop stop-color="#1d222c"/><stop offset="1" stop-color="#14181f"/></linearGradient>
        <radialGradient id="shine"><stop stop-color="${COLOURS.glow}" stop-opacity=".28"/><stop offset="1" stop-color="${COLOURS.glow}" stop-opacity="0"/></radialGradient>
      </defs>
      <rect width="${width}" height="${height}" fill="url(#wall)"/>
      <circle cx="${x}" cy="${y}" r="${size * 2.2}" fill="url(#shine)"/>
      <g fill="${COLOURS.glow}" fill-opacity=".85">
        <path d="M${x - size * 0.42} ${y}a${size * 0.42} ${size * 0.42} 0 0 1 ${size * 0.84} 0z"/>
        <rect x="${x - size * 0.62}" y="${y + size * 0.1}" width="${size * 1.24}" height="${size * 0.06}" rx="${size * 0.03}"/>
        <rect x="${x - size * 0.36}" y="${y + size * 0.26}" width="${size * 0.72}" height="${size * 0.06}" rx="${size * 0.03}"/>
      </g>
    </svg>`,
    width,
  )
}

const RATING_NAMES = new Map([
  ['imdb', 'IMDb'],
  ['brelo', 'Brelo'],
  ['kp', 'KP'],
  ['tvprofi', 'Profi'],
  ['serialzone', 'SZ'],
])

const STAR = 'M450 95 560 335 822 364 626 541 681 799 450 667 219 799 274 541 78 364 340 335z'

/** A star for the operator's own ratings, a name plate for the other rating providers. */
export const drawRatingLogo = async (file: string) => {
  const provider = file.replace(/\.png$/, '')
  if (provider === 'star') {
    const drawing = new Drawing(900)
    drawing.path(STAR, COLOURS.glow)
    return png(drawing.toSvg(96, 96), 96)
  }
  const name = RATING_NAMES.get(provider)
  if (!name) return undefined
  const drawing = new Drawing(1800)
  drawing.rect(0, 0, 1800, 900, COLOURS.paper, 'rx="150"')
  write(drawing, name, 900, 640, { face: 'interBold', size: 540, fill: COLOURS.night, align: 'middle' })
  return png(drawing.toSvg(192, 96), 192)
}

const FRAMES = 30
const SPINNER_SIZE = 200
const TURN_MS = 1200

const spinnerFrame = (turn: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">
    <rect width="100" height="100" fill="${COLOURS.night}"/>
    <g fill="none" stroke-width="6" stroke-linecap="round">
      <circle cx="50" cy="50" r="30" stroke="#262c37"/>
      <path d="M50 20a30 30 0 0 1 30 30" stroke="${COLOURS.glow}" transform="rotate(${turn * 360} 50 50)"/>
    </g>
  </svg>`

let spinner: Promise<Buffer> | undefined

const makeSpinner = () => {
  const frames = Array.from({ length: FRAMES }, (_, i) => render(spinnerFrame(i / FRAMES), SPINNER_SIZE).pixels)
  const raw = { width: SPINNER_SIZE, height: SPINNER_SIZE * FRAMES, channels: 4, pageHeight: SPINNER_SIZE } as const
  return sharp(Buffer.concat(frames), { raw })
    .gif({ loop: 0, delay: frames.map(() => TURN_MS / FRAMES) })
    .toBuffer()
}

/** The spinner shown after signing in. */
export const drawSpinner = async (): Promise<HttpReply> => {
  spinner ??= makeSpinner()
  return { headers: { 'content-type': 'image/gif', 'cache-control': 'public, max-age=3600' }, body: await spinner }
}
