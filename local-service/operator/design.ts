import type { CategorySettings, Screen } from './Category'

/** A dark theme with one warm accent. White text on the accent colour has a contrast of 4.5 to 1. */
export const COLOURS = {
  night: '#0e1116',
  paper: '#f4f1ec',
  white: '#ffffff',
  ember: '#cf4a1d',
  glow: '#ff8a5c',
}

/** Base font sizes: every font size is a multiple of one of them. */
const TEXT_SIZES: Record<Screen, CategorySettings> = {
  television: { font_size: 31, btn_font_size: 27 },
  handheld: { font_size: 15, btn_font_size: 14 },
}

export const rootDesign = (screen: Screen): CategorySettings => ({
  background_color: COLOURS.night,
  text_color: COLOURS.paper,
  selected_color: COLOURS.glow,
  focus_color: COLOURS.ember,
  font_type: 'sans',
  btn_text_color: COLOURS.white,
  btn_text_color_focus: COLOURS.white,
  btn_background_color: COLOURS.ember,
  btn_background_color_focus: COLOURS.ember,
  btn_background_opacity: 1,
  ...TEXT_SIZES[screen],
})
