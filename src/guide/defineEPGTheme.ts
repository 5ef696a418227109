/*
 * Derives the guide's palette from two theme colours. The background is split into hue, saturation
 * and lightness, and its shades keep the hue while the other two and the alpha vary.
 */
import { addAlpha, COLORS } from '@/ui/colors'
import { fromHsl, toHsl } from '@/ui/theme/shades'
import type { Theme } from '@/ui/theme/Theme'
import { clamp } from '@/utils/numbers'

/** The guide's colours, all shades of the page's background except for the focus. */
export const defineEPGTheme = ({ backgroundColor, focusColor = COLORS.grayscale6 }: Theme) => {
  const { hue, saturation: s, lightness: l } = toHsl(backgroundColor)
  // Clamping keeps the sums in range: on black, `l - 0.1` would be -0.1 and becomes 0.
  const shade = (saturation: number, lightness: number, alpha = 1) =>
    addAlpha(fromHsl({ hue, saturation: clamp(saturation, 0, 1), lightness: clamp(lightness, 0, 1) }), alpha)

  // Gradients end in their start colour at alpha 0, so they fade without changing hue.
  return {
    selectedChannelOutlineColor: focusColor,
    daysGradientStartColor: shade(0.75 * s, 1.1 * l),
    daysGradientEndColor: shade(0.75 * s, 1.1 * l, 0),
    currentDayColor: focusColor,
    timelineBackgroundColor: shade(s, l, 0.8),
    channelBackgroundColor: shade(s / 2, l + 0.1),
    channelsGradientStartColor: shade(s + 0.4, l - 0.1, 0.6),
    channelsGradientEndColor: shade(s + 0.4, l - 0.1, 0),
    livePastProgramBackgroundColor: shade(s / 2, l + 0.2, 0.7),
    futureProgramBackgroundColor: shade(s / 2, l + 0.1, 0.7),
    topShelfCardBackgroundColor: shade(s / 2, l + 0.18),
  }
}
