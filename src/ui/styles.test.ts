/*
 * Checks the small pure helpers behind the interface's look: colours, fonts, icons and the QR code
 * path.
 */
import { describe, expect, it } from 'vitest'
import { addAlpha } from './colors'
import { font400, font600 } from './fonts'
import { findIcon, getIconAddress } from './icons/iconAddress'
import { icons } from './icons/icons'
import { getQRCodePath } from './qrCodePath'

describe('addAlpha', () => {
  // The alpha byte is rounded down: 0.5 times 255 is 127.5, which is written 7f, not 80.
  it.each([
    [0, '00'],
    [0.03, '07'],
    [0.5, '7f'],
    [0.66, 'a8'],
    [0.85, 'd8'],
    [1, 'ff'],
  ])('writes %d as %s', (alpha, digits) => {
    expect(addAlpha('#10B694', alpha)).toBe(`#10B694${digits}`)
  })

  it('replaces the alpha of a colour that has one', () => {
    expect(addAlpha('#10B69433', 1)).toBe('#10B694ff')
  })
})

it('gives a text its line height, and leaves out a colour that nobody gave', () => {
  // The line height is 1.33 times the size. toEqual treats an undefined colour like a missing one.
  expect(font400(20)).toEqual({ fontFamily: 'regular', fontSize: 20, lineHeight: 26.6, color: undefined })
  expect(font600(10, 'red')).toMatchObject({ fontFamily: 'semiBold', color: 'red' })
})

it('has a picture of its own for every icon but the large mosaic', () => {
  const pictures = Object.values(icons).map(({ picture }) => `${picture.line}${picture.solid}${picture.faint}`)
  // Exactly one picture may occur twice, so a second accidental copy fails.
  expect(new Set(pictures).size).toBe(pictures.length - 1)
})

it('finds icons by their addresses', () => {
  expect(findIcon(getIconAddress('gdpr'))).toBe('gdpr')
  expect(findIcon(`${getIconAddress('settings')}/height/0/width/0`)).toBe('settings')
  // 'icon:toString' would match a lookup that also sees inherited object properties.
  for (const address of [undefined, '', 'icon:toString', 'https://a.example/icon:gdpr']) {
    expect(findIcon(address)).toBeUndefined()
  }
})

it('draws the corners of a QR code', () => {
  const { path, size } = getQRCodePath('a')
  // The smallest code has 21 modules a side, plus a margin of two at both ends. The right square
  // starts at 21 - 7 + 2 = 16.
  expect(size).toBe(21 + 4)
  // The upper edges of the two upper squares, seven modules long.
  expect(path).toMatch(/^M2 2h7v1h-7z.*M16 2h7v1h-7z/)
})
