/*
 * Pins the exact hexadecimal results of the colour calculations, so a change to a formula or its
 * rounding shows up here.
 */
import { expect, it } from 'vitest'
import {
  getAgeButtonBackgroundColor,
  getErrorBackgroundColor,
  getLegibleColor,
  getMobileBackgroundColor,
  getModalBackgroundStyle,
  getModalContentViewStyles,
  withLegibleFocusColor,
} from './shades'
import { defaultTheme } from './Theme'

// Tests run as a television.
it.each([
  // Black: 8, 20, 8 and 10 % grey.
  { background: '#000000', modal: '#141414', age: '#333333', bar: '#141414', error: '#1a1a1a' },
  // Half its saturation, then 30 % of it; the bar loses 10 points.
  { background: '#102040', modal: '#2a364f', age: '#4b566b', bar: '#1e325b', error: '#2a3a5a' },
  { background: '#ffffff', modal: '#ffffff', age: '#ffffff', bar: '#ffffff', error: '#ffffff' },
])('derives the shades of $background', ({ background, ...shades }) => {
  // For #102040, saturation 0.6 is halved to 0.3 and lightness rises from 0.157 to 0.237, which
  // gives the modal's #2a364f. White stays white because lightness is clamped at 1.
  const theme = { ...defaultTheme(), backgroundColor: background }
  expect({
    modal: getModalContentViewStyles(theme).backgroundColor,
    age: getAgeButtonBackgroundColor(theme),
    bar: getMobileBackgroundColor(background),
    error: getErrorBackgroundColor(background),
  }).toEqual(shades)
})

it('lets the screen behind a modal shine through', () => {
  expect(getModalBackgroundStyle(defaultTheme())).toEqual({ backgroundColor: '#000000d8' })
})

it.each([
  { text: '#ffffff', background: '#cf4a1d', legible: '#ffffff' },
  { text: '#ffffff', background: '#ff8a5c', legible: '#000000' },
  { text: '#999999', background: '#444444', legible: '#999999' },
  { text: '#ffffff', background: undefined, legible: '#ffffff' },
])('writes $text on $background as $legible', ({ text, background, legible }) => {
  // Grey #999999 on #444444 reaches only about 3.4, short of 4.5, but black would reach about 2.2,
  // so the grey stays.
  expect(getLegibleColor(text, background)).toBe(legible)
})

it.each([
  { focusColor: '#cf4a1d', backgroundColor: '#0e1116', legible: '#e05121' },
  { focusColor: '#ff8a5c', backgroundColor: '#0e1116', legible: '#ff8a5c' },
  { focusColor: '#ff8a5c', backgroundColor: '#ffffff', legible: '#d13b00' },
  { focusColor: undefined, backgroundColor: '#ffffff', legible: undefined },
])('writes the accent $focusColor on $backgroundColor as $legible', ({ legible, ...colors }) => {
  // The first accent is lightened in four steps of 0.01. The second has enough contrast already,
  // while on white the same colour is darkened by 27 steps.
  expect(withLegibleFocusColor({ ...defaultTheme(), ...colors }).focusColor).toBe(legible)
})
