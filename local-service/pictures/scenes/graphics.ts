import { mix } from '../colour'
import type { Drawing, Look, Scene } from '../Drawing'
import { figure } from '../figures'
import { birds, noise, silhouette, stars } from '../terrain'
import { forest, mountains, sea } from './landscapes'
import { city } from './places'

/** Umbrellas from above; one has its own colour. */
export const umbrellas: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  drawing.rect(
    0,
    0,
    width,
    height,
    drawing.linear(
      [
        [0, mix(palette.far, palette.near, 0.55)],
        [1, palette.near],
      ],
      [0, 0, 1, 1],
    ),
  )
  const spots: [number, number, number][] = [[focus, horizon - 130, 128]]
  for (let tries = 0; tries < 900 && spots.length < 46; tries++) {
    const [x, y, r] = [random() * (width + 160) - 80, random() * (height + 160) - 80, random.between(76, 116)]
    if (spots.every(([sx, sy, sr]) => Math.hypot(sx - x, sy - y) > (sr + r) * 0.86)) spots.push([x, y, r])
  }
  spots.reverse().forEach(([x, y, r], i) => {
    const own = i === spots.length - 1
    const colour = own ? palette.accent : mix(palette.near, palette.far, random.between(0.18, 0.62))
    drawing.ellipse(
      x + 26,
      y + 34,
      r * 1.1,
      r * 1.1,
      drawing.radial([
        [0.7, '#000000', 0.5],
        [1, '#000000', 0],
      ]),
    )
    const turn = random() * 0.8
    const at = (n: number) =>
      [x + Math.cos(turn + (n / 8) * 6.283) * r, y + Math.sin(turn + (n / 8) * 6.283) * r] as const
    for (let n = 0; n < 8; n++) {
      const light = 0.5 + 0.5 * Math.cos(turn + ((n + 0.5) / 8) * 6.283 - 3.9)
      const [[ax, ay], [bx, by]] = [at(n), at(n + 1)]
      drawing.path(
        `M${Math.round(x)} ${Math.round(y)}L${Math.round(ax)} ${Math.round(ay)}Q${Math.round(x + (ax + bx - 2 * x) * 0.46)} ${Math.round(y + (ay + by - 2 * y) * 0.46)} ${Math.round(bx)} ${Math.round(by)}Z`,
        mix(mix(colour, palette.near, 0.34), mix(colour, palette.light, 0.3), light),
      )
    }
    drawing.circle(x, y, 5, palette.near)
  })
  let rain = ''
  for (let i = 0; i < 130; i++)
    rain += `M${Math.round(random() * width)} ${Math.round(random() * height)}l-4 ${random.whole(14, 34)}`
  drawing.line(rain, palette.light, 1.4, 'opacity=".28"')
}

const PROFILE =
  'M-60 400Q-54 318 6 290Q34 276 32 238Q-22 196-26 116Q-26 8 78-8Q176-20 206 56Q214 78 210 100Q210 110 216 122L238 160Q242 170 230 174L218 178Q220 188 222 194Q216 200 214 203Q220 208 217 216Q210 222 211 230Q214 254 194 262Q168 268 142 258Q132 270 134 296Q158 322 214 338Q262 352 276 400Z'

/** A head in profile that holds another picture. */
export const profile: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  const paper = mix(palette.sky[2], palette.light, 0.55)
  drawing.wall([
    [0, mix(paper, palette.sky[1], 0.25)],
    [1, mix(paper, palette.far, 0.3)],
  ])
  drawing.glow(focus, horizon - 180, 560, '#ffffff', 0.7)
  const scale = 2.12
  const flip = random.pick([-1, 1])
  const place = `translate(${Math.round(focus - flip * 100 * scale)} ${Math.round(horizon - 420)}) scale(${flip * scale} ${scale})`
  const clip = drawing.clip(`<path d="${PROFILE}" transform="${place}"/>`)
  drawing.group(`clip-path="${clip}"`, () => {
    const inner = random.pick([forest, mountains, sea, city])
    inner(drawing, { ...look, horizon: horizon + 30 })
    drawing.rect(
      0,
      height * 0.62,
      width,
      height * 0.4,
      drawing.linear([
        [0, palette.near, 0],
        [1, palette.near, 0.75],
      ]),
    )
  })
  birds(drawing, look, 9, focus - flip * 60, horizon - 430)
}

/** Great leaves and blossoms against the light. */
export const garden: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  drawing.wall([
    [0, palette.sky[1]],
    [0.6, palette.sky[2]],
    [1, mix(palette.far, palette.near, 0.4)],
  ])
  drawing.circle(focus, horizon - 150, 190, palette.light)
  drawing.glow(focus, horizon - 150, 620, palette.light, 0.5)
  const greens = [
    mix(palette.far, palette.sky[2], 0.3),
    mix('#3f7d5a', palette.far, 0.45),
    mix('#1f4f3d', palette.near, 0.35),
    palette.near,
  ]
  for (let layer = 0; layer < 4; layer++) {
    const count = Math.round((width / 1600) * 15) + 5
    for (let i = 0; i < count; i++) {
      const x = (i / (count - 1)) * width + random.between(-50, 50)
      const away = Math.min(1, Math.abs(x - focus) / (width * 0.42))
      const long = (150 + layer * 46) * random.between(0.8, 1.35) * (0.55 + away * 0.95)
      leaf(
        drawing,
        x,
        height - 90 + layer * 34,
        long,
        ((x - focus) / width) * 60 + random.between(-26, 26),
        greens[layer] as string,
        palette.light,
        random.chance(0.5),
      )
    }
    if (layer === 1 || layer === 2)
      for (let i = 0; i < 7; i++) {
        const x = focus + random.between(-0.46, 0.46) * width
        blossom(
          drawing,
          x,
          height - 170 - random.between(0, 190),
          random.between(26, 58),
          random.chance(0.6) ? palette.accent : palette.light,
          palette,
          random() * 60,
        )
      }
  }
}

const leaf = (
  drawing: Drawing,
  x: number,
  y: number,
  long: number,
  lean: number,
  fill: string,
  light: string,
  split: boolean,
) => {
  const w = long * 0.2
  drawing.group(`transform="translate(${Math.round(x)} ${Math.round(y)}) rotate(${lean.toFixed(0)})"`, () => {
    drawing.path(
      `M0 40Q${-w * 1.7} ${-long * 0.5} 0 ${-long * 1.35}Q${w * 1.7} ${-long * 0.5} 0 40Z`.replace(/(\.\d)\d+/g, '$1'),
      drawing.linear([
        [0, mix(fill, light, 0.3)],
        [0.6, fill],
      ]),
    )
    drawing.path(
      `M0 40Q${w * 1.7} ${-long * 0.5} 0 ${-long * 1.35}Z`.replace(/(\.\d)\d+/g, '$1'),
      '#000000',
      'opacity=".16"',
    )
    if (split)
      for (let i = 1; i < 6; i++)
        drawing.line(
          `M0 ${Math.round(-long * 0.2 * i)}L${Math.round(-w * 0.9)} ${Math.round(-long * 0.2 * i - w * 0.8)}M0 ${Math.round(-long * 0.2 * i)}L${Math.round(w * 0.9)} ${Math.round(-long * 0.2 * i - w * 0.8)}`,
          light,
          1.6,
          'opacity=".22"',
        )
  })
}

const blossom = (
  drawing: Drawing,
  x: number,
  y: number,
  r: number,
  colour: string,
  palette: Look['palette'],
  turn: number,
) => {
  drawing.line(
    `M${Math.round(x)} ${Math.round(y)}Q${Math.round(x + 14)} ${Math.round(y + 150)} ${Math.round(x - 6)} ${drawing.height}`,
    mix('#1f4f3d', palette.near, 0.4),
    5,
  )
  for (let i = 0; i < 6; i++)
    drawing.path(
      `M0 0Q${Math.round(-r * 0.7)} ${Math.round(-r * 0.8)} 0 ${Math.round(-r * 1.25)}Q${Math.round(r * 0.7)} ${Math.round(-r * 0.8)} 0 0Z`,
      mix(colour, i % 2 ? palette.light : palette.near, 0.14),
      `transform="translate(${Math.round(x)} ${Math.round(y)}) rotate(${Math.round(turn + i * 60)})"`,
    )
  drawing.circle(x, y, r * 0.24, mix(palette.sky[2], palette.near, 0.3))
}

/** Cut-paper hills, a balloon and round clouds. */
export const balloon: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width } = drawing
  drawing.wall([
    [0, palette.sky[0]],
    [0.7, palette.sky[1]],
    [1, palette.sky[2]],
  ])
  drawing.circle(width - focus, 190, 84, mix(palette.light, palette.accent, 0.18))
  drawing.add(`<circle cx="${Math.round(width - focus)}" cy="190" r="122" fill="${palette.light}" opacity=".28"/>`)
  const paper = (d: string, fill: string) => {
    drawing.path(d, '#000000', 'opacity=".13" transform="translate(7 11)"')
    drawing.path(d, fill)
  }
  for (let i = 0; i < 5; i++) {
    const [x, y, s] = [random() * width, random.between(70, horizon - 180), random.between(0.7, 1.5)]
    const r = (size: number) => Math.round(size * s)
    paper(
      `M${Math.round(x)} ${Math.round(y)}a${r(30)} ${r(30)} 0 0 1 ${r(46)}${-r(22)}a${r(42)} ${r(42)} 0 0 1 ${r(76)} ${r(2)}a${r(27)} ${r(27)} 0 0 1 ${r(40)} ${r(20)}Z`,
      palette.light,
    )
  }
  const colours = [
    palette.accent,
    mix(palette.accent, palette.light, 0.55),
    palette.light,
    mix(palette.sky[0], palette.near, 0.4),
  ]
  const [bx, by, r] = [focus, horizon - 250, 132]
  for (let i = 0; i < 7; i++) {
    const half = r * (1 - i / 3.5)
    if (half <= -r) break
    const wide = Math.abs(r - i * (r / 3.5))
    const side = i < 3.5 ? 1 : -1
    if (i === 0)
      paper(
        `M${bx - r} ${by}a${r} ${r} 0 0 1 ${r * 2} 0q0 70-${r - 24} 152h-48q-${r - 24}-82-${r - 24}-152Z`,
        colours[0] as string,
      )
    else if (side > 0)
      drawing.path(
        `M${Math.round(bx - wide)} ${by}a${Math.round(wide)} ${r} 0 0 1 ${Math.round(wide * 2)} 0q0 70-${Math.round(Math.max(0, wide - 18))} 152h${-Math.round(Math.min(wide * 2, 36))}q-${Math.round(Math.max(0, wide - 18))}-82-${Math.round(Math.max(0, wide - 18))}-152Z`,
        colours[i % 4] as string,
      )
  }
  drawing.line(
    `M${bx - 24} ${by + 152}L${bx - 18} ${by + 196}M${bx + 24} ${by + 152}L${bx + 18} ${by + 196}`,
    palette.near,
    3,
  )
  figure(drawing, 'child', bx - 7, by + 226, 62, palette.near)
  figure(drawing, 'child', bx + 12, by + 226, 50, mix(palette.near, palette.accent, 0.4))
  paper(`M${bx - 27} ${by + 192}h54l-6 40h-42Z`, mix('#9a6238', palette.near, 0.2))
  for (let i = 0; i < 5; i++) {
    const hill = noise(random, 360 + i * 40)
    const green = mix(mix(palette.far, '#4fae7c', 0.45), palette.near, i * 0.17)
    const base = horizon + 10 + i * 78
    paper(
      silhouette(drawing, x => base - hill(x) * 66, 14),
      green,
    )
    for (let t = 0; t < 7; t++) {
      const x = random() * width
      const [y, s] = [base - hill(x) * 66 + 10, random.between(20, 44) + i * 5]
      drawing.rect(x - 3, y - s, 6, s + 6, palette.near)
      paper(
        `M${Math.round(x - s * 0.6)} ${Math.round(y - s)}a${Math.round(s * 0.6)} ${Math.round(s * 0.8)} 0 1 1 ${Math.round(s * 1.2)} 0Z`,
        mix(green, random.chance(0.3) ? palette.accent : palette.near, 0.34),
      )
    }
  }
}

/** A radial sound spectrum. */
export const soundBloom: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  const [x, y] = [focus, horizon - 90]
  drawing.rect(
    0,
    0,
    width,
    height,
    drawing.linear(
      [
        [0, palette.sky[0]],
        [1, palette.near],
      ],
      [0, 0, 1, 1],
    ),
  )
  drawing.glow(x, y, 760, palette.sky[1], 0.8, 1.2)
  const rings = [
    { from: 330, reach: 360, colour: mix(palette.sky[1], palette.near, 0.25), beams: 72 },
    { from: 224, reach: 250, colour: palette.sky[2], beams: 60 },
    { from: 132, reach: 170, colour: palette.accent, beams: 48 },
  ]
  for (const { from, reach, colour, beams } of rings) {
    const swing = noise(random, 9)
    const thick = (from * 6.283 * 0.62) / beams
    let d = ''
    for (let i = 0; i < beams; i++) {
      const angle = (i / beams) * 6.283
      const long = reach * (0.18 + 0.82 * Math.abs(swing(i) * 0.6 + swing(i * 3.1) * 0.4))
      const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
      d += `M${Math.round(x + cos * from)} ${Math.round(y + sin * from)}L${Math.round(x + cos * (from + long))} ${Math.round(y + sin * (from + long))}`
    }
    drawing.line(d, colour, thick)
  }
  drawing.circle(
    x,
    y,
    92,
    drawing.linear(
      [
        [0, palette.light],
        [1, mix(palette.light, palette.sky[2], 0.6)],
      ],
      [0, 0, 1, 1],
    ),
  )
  drawing.circle(x, y, 20, palette.near)
}

/** A chessboard with pieces and their shadows. */
export const board: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  drawing.wall([
    [0, palette.near],
    [0.6, palette.sky[0]],
    [1, palette.near],
  ])
  drawing.glow(focus, horizon - 170, 600, palette.sky[2], 0.7, 1.3)
  const top = horizon + 10
  const at = (c: number, r: number) => [focus + c * (60 + r * r * 9 + r * 26), top + r * r * 9 + r * 22] as const
  for (let r = 0; r < 7; r++)
    for (let c = -12; c < 12; c++)
      drawing.polygon(
        [at(c, r), at(c + 1, r), at(c + 1, r + 1), at(c, r + 1)],
        (r + c) % 2 ? mix(palette.light, palette.far, 0.25 + r * 0.09) : mix(palette.near, palette.far, 0.12),
      )
  const piece = (c: number, r: number, tall: number, fill: string, crown: boolean) => {
    const [x, y] = at(c + 0.5, r + 0.5)
    const s = tall * (0.5 + r * 0.16)
    drawing.polygon(
      [
        [x - s * 0.16, y],
        [x + s * 0.16, y],
        [x + s * 1.1, y + s * 0.7],
        [x + s * 0.6, y + s * 0.8],
      ],
      palette.near,
      'opacity=".45"',
    )
    const shade = drawing.linear(
      [
        [0, mix(fill, palette.light, 0.4)],
        [0.5, fill],
        [1, mix(fill, palette.near, 0.6)],
      ],
      [0, 0, 1, 0],
    )
    const p = (dx: number, dy: number) => `${Math.round(x + dx * s)} ${Math.round(y - dy * s)}`
    drawing.path(
      `M${p(-0.22, 0)}Q${p(-0.22, 0.12)} ${p(-0.12, 0.18)}Q${p(-0.06, 0.5)} ${p(-0.1, 0.74)}L${p(0.1, 0.74)}Q${p(0.06, 0.5)} ${p(0.12, 0.18)}Q${p(0.22, 0.12)} ${p(0.22, 0)}Z`,
      shade,
    )
    drawing.circle(x, y - s * 0.84, s * 0.13, shade)
    if (crown)
      drawing.path(
        `M${p(-0.15, 0.86)}L${p(-0.2, 1.14)}L${p(-0.08, 1)}L${p(0, 1.2)}L${p(0.08, 1)}L${p(0.2, 1.14)}L${p(0.15, 0.86)}Z`,
        shade,
      )
  }
  for (let i = 0; i < 6; i++)
    piece(random.whole(-5, 4), i % 3, 150, i % 2 ? mix(palette.near, palette.far, 0.35) : palette.light, false)
  piece(-2, 3, 290, palette.accent, true)
  piece(1, 3, 300, mix(palette.near, palette.far, 0.3), true)
}

/** Plain shapes: the fallback for unknown subjects. */
export const bands: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  drawing.rect(
    0,
    0,
    width,
    height,
    drawing.linear(
      [
        [0, palette.sky[0]],
        [1, mix(palette.sky[0], palette.near, 0.6)],
      ],
      [0, 0, 1, 1],
    ),
  )
  stars(drawing, look, 0, height)
  for (let i = 0; i < 7; i++) {
    const [r, turn] = [880 - i * 116, random.between(-8, 8)]
    const colour = mix(palette.sky[1], palette.sky[2], i / 6)
    drawing.circle(
      focus + turn * 6,
      horizon + 140,
      r,
      drawing.linear(
        [
          [0, mix(colour, palette.light, 0.12)],
          [0.7, mix(colour, palette.near, 0.35)],
        ],
        [0.2, 0, 0.8, 1],
      ),
      'opacity=".92"',
    )
  }
  drawing.circle(focus, horizon + 140, 104, palette.light)
}
