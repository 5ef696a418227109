export const COLORS = {
  green: '#10B694',
  grassGreen: '#91C91E',
  aquamarine: '#67FFE1',
  mayaBlue: '#69D1FF',
  darkBlue: '#242540',
  red: '#F23838',
  recordRed: '#EB001D',
  lightRed: '#FF5D5D',
  iconRed: '#DF6565',
  dangerColor: '#C95454',
  splashBackground: '#0E1116FF',
  transparent: 'transparent',
  grayscale1: '#000000',
  grayscale2: '#333333',
  grayscale3: '#666666',
  grayscale4: '#999999',
  grayscale5: '#CCCCCC',
  grayscale6: '#FFFFFF',
  light10: 'rgba(255, 255, 255, 0.1)',
  light20: 'rgba(255, 255, 255, 0.2)',
  light30: 'rgba(255, 255, 255, 0.3)',
  light40: 'rgba(255, 255, 255, 0.4)',
  light50: 'rgba(255, 255, 255, 0.5)',
  light60: 'rgba(255, 255, 255, 0.6)',
  light70: 'rgba(255, 255, 255, 0.7)',
  light80: 'rgba(255, 255, 255, 0.8)',
  light90: 'rgba(255, 255, 255, 0.9)',
  dark0: 'rgba(0, 0, 0, 0)',
  dark10: 'rgba(0, 0, 0, 0.1)',
  dark20: 'rgba(0, 0, 0, 0.2)',
  dark30: 'rgba(0, 0, 0, 0.3)',
  dark40: 'rgba(0, 0, 0, 0.4)',
  dark50: 'rgba(0, 0, 0, 0.5)',
  dark60: 'rgba(0, 0, 0, 0.6)',
  dark70: 'rgba(0, 0, 0, 0.7)',
  dark80: 'rgba(0, 0, 0, 0.8)',
  dark90: 'rgba(0, 0, 0, 0.9)',
  /** The accents of one operator's editions. */
  droviSkyBlue: '#c4dfea',
  droviNavyBlue: '#00223e',
  droviLime: '#b2f905',
} as const

/** The colour of unselected age buttons and of the line between them. */
export const inactiveAgeButtonColor = '#545454'

/** Highlights a box for debugging its size. */
export const debugBoxBackgroundStyle = { backgroundColor: 'rgba(0, 255, 0, 0.4)' }

/** One channel of a colour, from 0 to 255. */
export const toHexDigits = (channel: number): string => channel.toString(16).padStart(2, '0')

const HEX_COLOUR_LENGTH = '#RRGGBB'.length

/** A translucent variant of a colour written as "#RRGGBB". The alpha goes from 0 to 1. */
export const addAlpha = (color: string, alpha: number): string =>
  color.slice(0, HEX_COLOUR_LENGTH) + toHexDigits(Math.floor(alpha * 255))
