/*
 * Supplies the landscape parts that scenes are composed of. Noise functions turn a horizontal
 * position into a height, silhouette samples a line function into a closed path, and the rest
 * paint sky, stars, haze, clouds, birds and a sun or moon straight onto the drawing. Noise draws
 * its random values when it is created, not when it is sampled, so a line can be sampled in any
 * order with the same result.
 */
import type { Random } from '../catalogue/random'
import { mix } from './colour'
import type { Drawing, Look } from './Drawing'

type Line = (x: number) => number

/** Smooth noise from -1 to 1 with a wavelength of `size` units. */
export const noise = (random: Random, size: number): Line => {
  const values = Array.from({ length: 64 }, () => random() * 2 - 1)
  return x => {
    const at = x / size + 1000
    const [cell, part] = [Math.floor(at), at - Math.floor(at)]
    // The mask wraps cell numbers to 0 to 63, negative ones too, so the noise repeats every 64
    // wavelengths: 4480 units for a size of 70.
    const [from, to] = [values[cell & 63] as number, values[(cell + 1) & 63] as number]
    // Eases between the two values with a slope of zero at both ends, which avoids kinks where
    // cells meet. A quarter of the way gives about 0.16 of the difference.
    return from + (to - from) * part * part * (3 - 2 * part)
  }
}

/** Fractal noise: each octave has half the wavelength and `roughness` times the amplitude of the one before. */
export const fractal = (random: Random, size: number, octaves: number, roughness = 0.5): Line => {
  const waves = Array.from({ length: octaves }, (_, i) => noise(random, size / 2 ** i))
  // Octaves add up, so the result can leave the range -1 to 1: four octaves at 0.5 reach up to
  // 1.875 either way.
  return x => waves.reduce((sum, wave, i) => sum + wave(x) * roughness ** i, 0)
}

/** Sharp peaks and round valleys. */
export const peaks = (random: Random, size: number, octaves = 5): Line => {
  const waves = Array.from({ length: octaves }, (_, i) => noise(random, size / 2 ** i))
  // Folding at zero makes the ridges: a wave of 0 gives 1, the highest value, with a sharp crease,
  // while 1 or -1 gives -1 with a round bottom.
  return x => waves.reduce((sum, wave, i) => sum + (1 - 2 * Math.abs(wave(x))) * 0.48 ** i, 0)
}

export const silhouette = (drawing: Drawing, line: Line, step = 10): string => {
  let d = `M-10 ${drawing.height + 10}`
  for (let x = -10; x <= drawing.width + step; x += step) d += `L${Math.round(x)} ${Math.round(line(x) * 10) / 10}`
  return `${d}L${Math.ceil(drawing.width) + 20} ${drawing.height + 10}Z`
}

/** Haze at the foot of a mountain range. */
export const mist = (drawing: Drawing, y: number, height: number, colour: string, opacity: number) => {
  const fill = drawing.linear([
    [0, colour, 0],
    [0.6, colour, opacity],
    [1, colour, 0],
  ])
  // The strongest stop, at 0.6, falls exactly on y: a height of 120 reaches from y - 72 to y + 48.
  drawing.rect(0, y - height * 0.6, drawing.width, height, fill)
}

export const sky = (drawing: Drawing, { palette, horizon }: Look, bottom = horizon + 60) => {
  const [top, middle, low] = palette.sky
  // Fills the part below the gradient with the gradient's last colour, so no seam shows at bottom.
  drawing.rect(0, 0, drawing.width, drawing.height, low)
  const fill = drawing.linear([
    [0, top],
    [0.34, mix(top, middle, 0.62)],
    [0.62, middle],
    [0.86, mix(middle, low, 0.75)],
    [1, low],
  ])
  drawing.rect(0, 0, drawing.width, bottom, fill)
}

export const stars = (drawing: Drawing, { palette, random }: Look, count: number, bottom: number) => {
  for (let i = 0; i < count; i++) {
    const y = random() ** 1.5 * bottom
    const size = random.chance(0.06) ? 2.6 : random.between(0.6, 1.5)
    drawing.circle(
      random() * drawing.width,
      y,
      size,
      palette.light,
      `opacity="${(0.9 - (y / bottom) * 0.75).toFixed(2)}"`,
    )
  }
}

/** Long flat clouds that catch the light from below. */
export const clouds = (drawing: Drawing, { palette, random }: Look, count: number, top: number, bottom: number) => {
  for (let i = 0; i < count; i++) {
    const y = random.between(top, bottom)
    const [length, thickness] = [random.between(200, 620), random.between(8, 26)]
    const x = random.between(-100, drawing.width)
    const fill = drawing.linear([
      [0, mix(palette.sky[1], palette.light, 0.15), 0.5],
      [1, palette.light, random.between(0.25, 0.6)],
    ])
    let d = `M${Math.round(x)} ${Math.round(y)}`
    const bumps = random.whole(3, 5)
    for (let b = 0; b < bumps; b++) {
      // The sine makes the middle bumps highest: three bumps get factors of 0.5, 1 and 0.5.
      const lift = thickness * random.between(0.6, 1.7) * Math.sin(((b + 0.5) / bumps) * Math.PI)
      d += `q${Math.round(length / bumps / 2)} ${Math.round(-lift)} ${Math.round(length / bumps)} 0`
    }
    d += `q${Math.round(-length / 2)} ${Math.round(thickness * 0.5)} ${Math.round(-length)} 0Z`
    drawing.path(d, fill, 'opacity=".7"')
  }
}

export const birds = (drawing: Drawing, { palette, random }: Look, count: number, x: number, y: number) => {
  for (let i = 0; i < count; i++) {
    const [dx, dy, size] = [random.between(-130, 130), random.between(-50, 50), random.between(5, 12)]
    // Two wing curves meet in the middle: a size of 10 goes from -10, -5 through 0, 0 to 10, -5.
    const d = `M${Math.round(x + dx - size)} ${Math.round(y + dy - size * 0.5)}q${size * 0.7} ${-size * 0.2} ${size} ${size * 0.5}q${size * 0.3} ${-size * 0.7} ${size} ${-size * 0.5}`
    drawing.line(d, palette.near, 2.2, 'opacity=".75"')
  }
}

/** A sun or moon with its halo. */
export const orb = (drawing: Drawing, x: number, y: number, radius: number, colour: string, halo: number) => {
  drawing.glow(x, y, radius * 6, colour, halo)
  drawing.circle(x, y, radius, colour)
}
