/*
 * Joins each icon's drawing with its design size into the single table that `Icon` reads by name.
 * The names come from `sizes`, so an entry there is what makes an icon exist. Sizes are stored
 * unscaled, and `Icon` passes them through `dip` when it renders.
 */
import { type Picture, pictures } from './pictures'

/** Width and height on the television's design grid, or in points on phones and tablets. */
const sizes = {
  apps: [40, 40],
  bell: [40, 40],
  broadcast: [40, 40],
  check: [40, 40],
  info: [40, 40],
  profile: [40, 40],
  restart: [40, 40],
  search: [40, 40],
  settings: [40, 40],
  trash: [40, 40],
  more: [40, 40],
  close: [40, 40],
  tick: [40, 40],
  live: [40, 40],
  filledArrowRight: [40, 40],
  playLive: [40, 40],
  checkSettings: [30, 30],
  collection: [30, 30],
  concurrency: [30, 30],
  cart: [30, 30],
  backHint: [30, 30],
  playHint: [30, 30],
  volumeOn: [20, 20],
  volumeOff: [20, 20],
  fullScreen: [20, 20],
  planet: [20, 20],
  wifiFull: [16, 16],
  wifiMid: [16, 16],
  wifiLow: [16, 16],
  wifiBad: [16, 16],
  eye: [24, 24],
  eyeOff: [24, 24],
  favorite: [24, 24],
  record: [24, 24],
  arrowLeft: [24, 39],
  arrowRight: [24, 39],
  lock: [36, 48],
  circleLock: [36, 48],
  channelsHint: [52, 30],
  recHint: [52, 30],
  rewindBack: [80, 80],
  fastForward: [80, 80],
  arrowDown: [10, 10],
  microphone: [17.6, 24],
  play: [20.25, 28.5],
  shoppingCart: [21, 19.6],
  subtitles: [29, 24],
  futureRecordings: [30, 27],
  pauseBig: [32.68, 50.38],
  keyboardCaps: [34, 28],
  shoppingCartRound: [35, 35],
  playBig: [37.77, 51.74],
  playerSettings: [40, 41],
  recordSeries: [44, 24],
  epgHint: [44, 30],
  android: [44, 44],
  user: [44, 48],
  checkRounded: [48, 48],
  clock: [50, 50],
  hintArrowUp: [56, 35],
  circlePlay: [56, 56],
  slowConnection: [57, 58],
  starOutline: [58, 58],
  closeCircle: [60, 60],
  googlePlayLogo: [60, 69],
  googlePlayGamesLogo: [61, 69],
  playerBack: [62, 51],
  numbersHint: [63, 30],
  mosaicIcon: [64, 22],
  fastforwardHint: [66, 30],
  infoV2: [70, 70],
  keyboardBackspace: [72, 31],
  removePin: [80, 33],
  error: [85, 76],
  creditCard: [88, 63],
  gdpr: [88, 83],
  errorBoldOutline: [94, 84],
  noInternet: [94, 90],
  mosaicIconBig: [99.45, 36],
  keyboardSpace: [120, 12],
  closeCircleBig: [120, 120],
} satisfies Record<string, [width: number, height: number]>

/**
 * A name with a size but no picture fails to compile at `allPictures`. The reverse goes unnoticed:
 * a picture without a size simply yields no icon.
 */
export type IconName = keyof typeof sizes

interface IconRecord {
  picture: Picture
  width: number
  height: number
}

/** One picture in two sizes; every other icon has its own. */
const allPictures: Record<IconName, Picture> = { ...pictures, mosaicIconBig: pictures.mosaicIcon }

/**
 * `Object.entries` and `Object.fromEntries` widen the names to strings, hence the two casts. The
 * entry for `arrowLeft` becomes its picture with width 24 and height 39, which is twice its field
 * of 12 by 19.5.
 */
export const icons = Object.fromEntries(
  Object.entries(sizes).map(([name, [width, height]]) => [
    name,
    { picture: allPictures[name as IconName], width, height },
  ]),
) as Record<IconName, IconRecord>
