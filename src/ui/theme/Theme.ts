import type { UiDesignElements } from '@integration'
import { COLORS } from '../colors'
import { DEFAULT_BTN_FONT_SIZE, DEFAULT_FONT_SIZE, OFFLINE_BTN_FONT_SIZE, OFFLINE_FONT_SIZE } from '../fonts'
import { isDrovi } from './isDrovi'
import { getLastButtonColors } from './lastButtonColors'
import { toHexColor, toOpaqueHexColor } from './toHexColor'

/** How the operator wants a page to look. Colours from the back office are hexadecimal here, however they were typed. */
export interface Theme {
  textColor?: string | undefined
  /** Every text size on the page is a multiple of it. */
  fontSize: number
  backgroundColor: string
  /** Accent of what is selected, and of links. */
  selectedColor?: string | undefined
  /** Accent of what has the focus. */
  focusColor?: string | undefined
  btnFontSize: number
  /** The background of the focused button on television, and of every button on phones and tablets. */
  btnBackgroundColor: string
  btnTextColor: string
  btnBackgroundColorUnfocused: string
  btnBackgroundColorSelected: string
}

const unfocusedButtonColor = (): string => (isDrovi() ? COLORS.droviSkyBlue : COLORS.light20)

export const defaultTheme = (): Theme => ({
  textColor: COLORS.grayscale6,
  fontSize: DEFAULT_FONT_SIZE,
  backgroundColor: COLORS.grayscale1,
  selectedColor: COLORS.grayscale1,
  focusColor: COLORS.grayscale6,
  btnFontSize: DEFAULT_BTN_FONT_SIZE,
  btnBackgroundColor: COLORS.green,
  btnTextColor: COLORS.grayscale6,
  btnBackgroundColorUnfocused: unfocusedButtonColor(),
  btnBackgroundColorSelected: COLORS.light10,
  ...getLastButtonColors(),
})

/** For the screens without a service, and so without an operator's design. */
export const offlineTheme = (): Theme => ({
  ...defaultTheme(),
  fontSize: OFFLINE_FONT_SIZE,
  btnFontSize: OFFLINE_BTN_FONT_SIZE,
})

/** The back office stores sizes as texts, too. */
const toSize = (value: string | number | null | undefined, fallback: number): number => Number(value) || fallback

export const normaliseTheme = (design: UiDesignElements): Theme => ({
  textColor: toHexColor(design.textColor),
  fontSize: toSize(design.fontSize, DEFAULT_FONT_SIZE),
  backgroundColor: toOpaqueHexColor(design.backgroundColor) ?? COLORS.grayscale1,
  selectedColor: toHexColor(design.selectedColor),
  focusColor: toHexColor(design.focusColor),
  btnFontSize: toSize(design.btnFontSize, DEFAULT_BTN_FONT_SIZE),
  btnBackgroundColor: toHexColor(design.btnBackgroundColor) ?? COLORS.green,
  btnTextColor: toHexColor(design.btnTextColor) ?? COLORS.grayscale6,
  btnBackgroundColorUnfocused: unfocusedButtonColor(),
  btnBackgroundColorSelected: COLORS.light10,
})
