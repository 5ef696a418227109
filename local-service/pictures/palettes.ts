import { turnHue } from './colour'

export interface Palette {
  /** From the top of the sky to the horizon. */
  sky: readonly [string, string, string]
  light: string
  /** The colour of distant objects. */
  far: string
  /** The darkest foreground. */
  near: string
  accent: string
}

const palette = (sky: Palette['sky'], light: string, far: string, near: string, accent: string): Palette => ({
  sky,
  light,
  far,
  near,
  accent,
})

export const PALETTES = {
  dawn: palette(['#27315f', '#a8688c', '#ffc49c'], '#fff0cf', '#c48a9a', '#1a1636', '#ff7a59'),
  gold: palette(['#4d3350', '#d8714a', '#ffd283'], '#fff3c9', '#d58a5a', '#29131f', '#ffe0a3'),
  dusk: palette(['#14183a', '#693d80', '#f57f66'], '#ffd9a1', '#8a5585', '#0f0d26', '#ffb35c'),
  night: palette(['#040a1b', '#0f2a4d', '#2f6690'], '#dfeeff', '#2b5876', '#030813', '#ffc861'),
  teal: palette(['#04202a', '#0d5862', '#83cbb1'], '#eafff2', '#4d9a92', '#03141a', '#ff9b54'),
  fog: palette(['#566b7b', '#9bafb6', '#e3e6df'], '#ffffff', '#b5c2c3', '#1e2c36', '#d8553f'),
  noir: palette(['#090a0e', '#22252e', '#73757b'], '#f6ead2', '#4a4d57', '#040406', '#d7263d'),
  desert: palette(['#2a6c8f', '#e9a364', '#fbe3b2'], '#fff6dd', '#e39d6b', '#51200f', '#1b7f83'),
  mars: palette(['#270b12', '#922e21', '#f68d4f'], '#ffe0b0', '#b34f37', '#1c070a', '#7fd1d8'),
  forest: palette(['#0c2a24', '#3d7358', '#dbe4a8'], '#fbffd9', '#7ba47d', '#061915', '#f2a541'),
  neon: palette(['#0a0423', '#431273', '#ff4d8a'], '#a6f7ff', '#5d2b92', '#070216', '#36e2ec'),
  ice: palette(['#0e2e55', '#5b9ac4', '#e8f4f5'], '#ffffff', '#a5c9d8', '#0a1c32', '#ff6b5e'),
  storm: palette(['#0f161d', '#33485b', '#93a8a7'], '#f3fbff', '#60778a', '#090e13', '#ffd166'),
  rose: palette(['#682a58', '#e2778d', '#ffdac6'], '#fff5ea', '#e39c9f', '#36122d', '#ffd166'),
  spring: palette(['#3f9db5', '#a3d8c4', '#fdf2c8'], '#ffffff', '#a3d1b1', '#1a4a43', '#ff7f6b'),
  ochre: palette(['#70432a', '#cb8a3a', '#f6d9a2'], '#fff4d6', '#c8915a', '#2d180f', '#2f7d70'),
  violet: palette(['#180d38', '#5a39a3', '#e79be0'], '#fff0ff', '#7858b5', '#0c0620', '#ffd36e'),
  crimson: palette(['#1a0408', '#7d1422', '#f5634c'], '#ffe1c2', '#8d2a32', '#100305', '#ffd7a8'),
  candy: palette(['#39aee4', '#a8dff0', '#fff0c9'], '#ffffff', '#8fd8c3', '#25407a', '#ff6f61'),
  moss: palette(['#26331f', '#84904a', '#efe2a8'], '#fffbe0', '#a3a767', '#131a0f', '#e2703a'),
} satisfies Record<string, Palette>

export type Light = keyof typeof PALETTES

/** A palette with its hue shifted, so that pictures in the same light differ slightly. */
export const paletteOf = (light: Light, hueShift: number): Palette => {
  const { sky, light: shine, far, near, accent } = PALETTES[light]
  const turn = (colour: string) => turnHue(colour, hueShift)
  return { sky: [turn(sky[0]), turn(sky[1]), turn(sky[2])], light: shine, far: turn(far), near: turn(near), accent }
}
