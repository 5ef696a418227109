/*
 * Builds one cached style helper for each font weight, which takes a design size and an optional
 * colour.
 */
import type { TextStyle } from 'react-native'
import { deviceSelect, dip } from '@/platform/device'
import { createStyleCache } from './createStyleCache'

export const DEFAULT_FONT_SIZE = 10
export const DEFAULT_BTN_FONT_SIZE = 16
export const OFFLINE_FONT_SIZE = 20
export const OFFLINE_BTN_FONT_SIZE = 25
/** The size of the text beside a check box. */
export const DEFAULT_TEXT_SIZE = deviceSelect({ tv: 29, tablet: 12, phone: 12 })

const LINE_HEIGHT = 1.33

export type FontStyle = Pick<TextStyle, 'fontFamily' | 'fontSize' | 'lineHeight' | 'color'>
export type FontHelper = (size: number, color?: string) => FontStyle

/**
 * The cache key holds only size and colour, so each family needs a cache of its own. Size 10 gives
 * a font size of dip(10) and a line height of dip(13.3).
 */
const createFont = (fontFamily: string): FontHelper =>
  createStyleCache((size: number, color?: string) => ({
    fontFamily,
    fontSize: dip(size),
    lineHeight: dip(size * LINE_HEIGHT),
    color,
  }))

export const font800 = createFont('extraBold')
export const font700 = createFont('bold')
export const font600 = createFont('semiBold')
export const font400 = createFont('regular')
export const font300 = createFont('light')
