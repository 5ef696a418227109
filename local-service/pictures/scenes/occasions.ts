/*
 * Paints scenes of gatherings and events, from a match under floodlights to a laid table and a
 * feast. Later shapes cover earlier ones, so the scenes go from the backdrop to whatever stands in
 * front. Positions come from focus and horizon in the look, colours from its palette with a few
 * fixed ones mixed in, and variation from its random source. Two helpers are shared: one draws a
 * fading beam of light, the other a row of heads and shoulders that can be stacked for depth.
 */
import { mix } from '../colour'
import type { Drawing, Look, Scene } from '../Drawing'
import { figure } from '../figures'
import { fractal, mist, orb, silhouette, sky, stars } from '../terrain'

/**
 * The beam is 18 wide at the lamp and 2 * spread wide at the target. Its opacity drops to 0 at the
 * second stop, so it melts away instead of ending in a line.
 */
const cone = (
  drawing: Drawing,
  x: number,
  y: number,
  toX: number,
  toY: number,
  spread: number,
  colour: string,
  opacity: number,
) => {
  const fill = drawing.linear([
    [0, colour, opacity],
    [1, colour, 0],
  ])
  drawing.polygon(
    [
      [x - 9, y],
      [x + 9, y],
      [toX + spread, toY],
      [toX - spread, toY],
    ],
    fill,
  )
}

/**
 * Draws a row of people as one path with one fill, so overlapping bodies read as a single mass.
 * With r = 0.36 * size the shoulders are 4.6 * r wide, about 1.66 * size, while the step is at
 * most 1.05 * size, so neighbours overlap. Bodies run down to the picture's bottom, so a row that
 * stands in front has to be drawn later.
 */
const crowd = (drawing: Drawing, { random }: Look, y: number, size: number, fill: string, hands = 0.12) => {
  let d = ''
  for (let x = -size; x < drawing.width + size; x += size * random.between(0.7, 1.05)) {
    const top = y + random.between(-size * 0.3, size * 0.3)
    const r = size * 0.36
    // The outline goes over the head, down the right shoulder to the bottom, back along the base
    // and up the left side. The optional arm added after it ends about 2.6 * r above top, while
    // the head reaches only r above it, so a raised hand shows over the row.
    d += `M${Math.round(x - r)} ${Math.round(top)}a${r.toFixed(1)} ${r.toFixed(1)} 0 1 1 ${(r * 2).toFixed(1)} 0q${(r * 0.3).toFixed(1)} ${(r * 1.1).toFixed(1)} ${(r * 1.3).toFixed(1)} ${(r * 1.5).toFixed(1)}V${drawing.height}h${(-r * 4.6).toFixed(1)}V${Math.round(top + r * 1.5)}q${r.toFixed(1)} ${(-r * 0.3).toFixed(1)} ${(r * 1.3).toFixed(1)} ${(-r * 1.5).toFixed(1)}Z`
    if (random.chance(hands))
      d += `M${Math.round(x + r * 1.3)} ${Math.round(top + r * 2)}l${Math.round(r * 0.5)} ${Math.round(-r * 4.6)}q${Math.round(r * 0.4)} ${Math.round(-r * 0.7)} ${Math.round(r * 0.7)} 0l${Math.round(r * 0.1)} ${Math.round(r * 4.8)}Z`
  }
  drawing.path(d, fill)
}

/** Floodlights over a pitch. */
export const stadium: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  const field = horizon + 40
  drawing.wall([
    [0, palette.near],
    [0.5, palette.sky[0]],
    [1, palette.sky[1]],
  ])
  drawing.glow(focus, field - 120, 700, palette.sky[2], 0.5, 1.5)
  const stand = drawing.linear([
    [0, mix(palette.near, palette.far, 0.16)],
    [1, mix(palette.far, palette.near, 0.4)],
  ])
  drawing.path(`M0 ${field - 290}Q${Math.round(focus)} ${field - 120} ${width} ${field - 290}V${field}H0Z`, stand)
  for (let i = 0; i < 620; i++) {
    const x = random() * width
    // This is 1 at focus and shrinks away from it, so the spread of the dots grows from 158 at
    // focus to about 188 half a picture width away. That follows the upper edge of the stand,
    // which sags in the middle.
    const dip = 1 - ((x - focus) / width) ** 2 * 1.3
    const y = field - 14 - random() * (250 - dip * 92)
    drawing.rect(
      x,
      y,
      4,
      4,
      random.pick([palette.light, palette.sky[2], palette.accent, palette.far]),
      `opacity="${random.between(0.25, 0.8).toFixed(1)}"`,
    )
  }
  drawing.path(
    `M-10 ${field - 296}Q${Math.round(focus)} ${field - 126} ${width + 10} ${field - 296}v-34Q${Math.round(focus)} ${field - 190} -10 ${field - 330}Z`,
    palette.near,
  )
  for (const at of [0.06, 0.3, 0.7, 0.94]) {
    // Lamps nearer the sides hang higher, in line with the sagging roof: 0.06 gives about field -
    // 341, and 0.3 gives about field - 303.
    const [x, y] = [width * at, field - 350 + (1 - Math.abs(at - 0.5) * 2) * 78]
    cone(drawing, x, y, focus + (x - focus) * 0.3, height, 250, palette.light, 0.24)
    drawing.rect(x - 44, y - 20, 88, 34, palette.near)
    for (let l = 0; l < 8; l++) drawing.circle(x - 32 + (l % 4) * 21, y - 11 + Math.floor(l / 4) * 16, 7, palette.light)
    drawing.glow(x, y, 170, palette.light, 0.75, 1.6)
  }
  const grass = mix('#1f7a4d', palette.sky[1], 0.3)
  drawing.wall(
    [
      [0, mix(grass, palette.light, 0.3)],
      [1, mix(grass, palette.near, 0.62)],
    ],
    field,
  )
  for (let i = -7; i < 8; i += 2) {
    // A stripe is 70 wide at the far edge of the pitch and gains 0.95 for every unit further down,
    // which makes the stripes fan out. The loop's step of 2 paints every other one and leaves bare
    // grass between.
    const at = (part: number, y: number) => [focus + part * (70 + (y - field) * 0.95), y] as const
    drawing.polygon([at(i, field), at(i + 1, field), at(i + 1, height), at(i, height)], palette.light, 'opacity=".07"')
  }
  drawing.add(
    `<ellipse cx="${Math.round(focus)}" cy="${field + 110}" rx="270" ry="62" fill="none" stroke="${palette.light}" stroke-width="4" opacity=".6"/><path d="M-10 ${field + 110}H${width + 10}" stroke="${palette.light}" stroke-width="4" opacity=".6"/>`,
  )
  const runner = focus - 40
  drawing.ellipse(runner, field + 218, 100, 11, palette.near, 'opacity=".5"')
  figure(drawing, 'runner', runner, field + 218, 250, palette.near)
  drawing.circle(runner + 104, field + 198, 19, palette.light)
}

/** One performer, many lamps, the first rows in front. */
export const stage: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width } = drawing
  const floor = horizon + 120
  drawing.wall([
    [0, palette.near],
    [0.6, mix(palette.sky[0], palette.sky[1], 0.4)],
    [1, palette.near],
  ])
  drawing.glow(focus, floor - 150, 620, palette.sky[2], 0.75, 1.3)
  const colours = [palette.accent, palette.sky[2], palette.light]
  for (let i = 0; i < 9; i++) {
    const x = (width * (i + 0.5)) / 9
    // Lamps aim up to 240 to either side of focus. One of the three choices is -1, so a beam can
    // also cross over to the opposite side.
    const target = focus + (i - 4) * 60 * random.pick([-1, 1, 1])
    cone(drawing, x, 30, target, floor + 60, random.between(50, 120), colours[i % 3] as string, 0.36)
    drawing.rect(x - 15, 8, 30, 26, palette.near)
    drawing.glow(x, 34, 54, colours[i % 3] as string, 0.95)
  }
  drawing.rect(0, 0, width, 14, palette.near)
  drawing.ellipse(focus, floor + 20, 470, 54, palette.light, 'opacity=".26"')
  drawing.rect(0, floor + 40, width, 80, palette.near)
  figure(drawing, random.pick(['musician', 'dancer', 'musician'] as const), focus, floor + 24, 300, palette.near)
  for (const [side, tall] of [
    [-1, 200],
    [1, 214],
  ] as const)
    figure(drawing, 'musician', focus + side * 250, floor + 14, tall, mix(palette.near, palette.sky[0], 0.3), side > 0)
  for (let i = 0; i < 40; i++)
    drawing.circle(
      random() * width,
      random.between(80, floor),
      random.between(1, 5),
      palette.light,
      `opacity="${random.between(0.08, 0.4).toFixed(2)}"`,
    )
  crowd(drawing, look, floor + 122, 66, mix(palette.near, palette.sky[1], 0.22), 0.25)
  crowd(drawing, look, floor + 188, 104, palette.near, 0.14)
}

/** A laid table from above. */
export const table: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  const wood = mix(palette.near, palette.far, 0.45)
  drawing.rect(
    0,
    0,
    width,
    height,
    drawing.linear(
      [
        [0, mix(wood, palette.light, 0.24)],
        [1, mix(wood, palette.near, 0.5)],
      ],
      [0, 0, 1, 1],
    ),
  )
  for (let y = 0; y < height; y += 112) drawing.rect(0, y, width, 3, palette.near, 'opacity=".35"')
  for (let i = 0; i < 34; i++)
    drawing.ellipse(random() * width, random() * height, random.between(80, 330), 1.6, palette.near, 'opacity=".16"')
  const fresh = ['#e4572e', '#f3a712', '#a8c256', '#669c4f', '#8e3b46', '#f6e7cb', palette.accent]
  // Builds a plate from its shadow up and picks new colours on each call. The rim runs from light
  // to dark and the well inside it from dark to light; that reversal is what makes it look hollow.
  const plate = (x: number, y: number, r: number) => {
    drawing.ellipse(
      x + r * 0.12,
      y + r * 0.16,
      r * 1.07,
      r * 1.07,
      drawing.radial([
        [0.8, '#000000', 0.5],
        [1, '#000000', 0],
      ]),
    )
    const glaze = random.pick([
      palette.light,
      mix(palette.light, palette.sky[0], 0.2),
      mix(palette.sky[0], palette.near, 0.3),
      mix(palette.accent, palette.light, 0.2),
    ])
    drawing.circle(
      x,
      y,
      r,
      drawing.linear(
        [
          [0, mix(glaze, '#ffffff', 0.35)],
          [1, mix(glaze, palette.near, 0.2)],
        ],
        [0, 0, 1, 1],
      ),
    )
    drawing.circle(
      x,
      y,
      r * 0.78,
      drawing.linear(
        [
          [0, mix(glaze, palette.near, 0.16)],
          [1, mix(glaze, '#ffffff', 0.2)],
        ],
        [0, 0, 1, 1],
      ),
    )
    const [first, second] = [random.pick(fresh), random.pick(fresh)]
    drawing.circle(
      x,
      y,
      r * 0.66,
      drawing.linear(
        [
          [0, mix(first, '#ffffff', 0.14)],
          [1, mix(first, palette.near, 0.25)],
        ],
        [0, 0, 1, 1],
      ),
    )
    for (let i = 0; i < 16; i++) {
      // The square root spreads the pieces evenly over the disc; without it they would crowd the
      // centre. The ellipses reach at most 0.56 + 1.25 * 0.17 = 0.77 of r, inside the well at
      // 0.78. Leaves can go to about 0.85, which is still on the plate.
      const [angle, at] = [random() * 6.28, r * 0.56 * Math.sqrt(random())]
      const [px, py, size] = [x + Math.cos(angle) * at, y + Math.sin(angle) * at, r * random.between(0.06, 0.17)]
      const colour = i % 3 ? second : random.pick(fresh)
      const turn = `transform="rotate(${random.whole(0, 180)} ${Math.round(px)} ${Math.round(py)})"`
      if (i % 4 === 0)
        drawing.path(
          `M${Math.round(px - size * 1.7)} ${Math.round(py)}q${Math.round(size * 1.7)} ${Math.round(-size * 1.7)} ${Math.round(size * 3.4)} 0q${Math.round(-size * 1.7)} ${Math.round(size * 1.7)} ${Math.round(-size * 3.4)} 0Z`,
          '#58823f',
          turn,
        )
      else
        drawing.ellipse(
          px,
          py,
          size * 1.25,
          size,
          drawing.linear([
            [0, mix(colour, '#ffffff', 0.35)],
            [1, mix(colour, palette.near, 0.3)],
          ]),
          turn,
        )
    }
  }
  plate(focus, horizon - 110, 236)
  const around = [
    [-430, -250, 132],
    [400, -230, 158],
    [-390, 200, 170],
    [370, 250, 124],
    [-760, 20, 190],
    [740, 40, 200],
    [40, 340, 112],
    [-30, -440, 100],
  ] as const
  for (const [dx, dy, r] of around)
    plate(focus + dx + random.between(-20, 20), horizon - 110 + dy + random.between(-16, 16), r)
  for (const dx of [-282, 276]) {
    const x = focus + dx
    drawing.path(
      `M${x - 6} ${horizon - 260}q6-16 12 0l2 190l-1 150q-6 14-12 0l-1-150Z`,
      mix(palette.light, palette.far, 0.2),
    )
  }
  // This last rectangle tints the whole table: light at one corner, clear in the middle, dark at
  // the opposite corner. Drawn any earlier, it would miss the shapes that came after it.
  drawing.rect(
    0,
    0,
    width,
    height,
    drawing.linear(
      [
        [0, palette.light, 0.24],
        [0.5, palette.light, 0],
        [1, palette.near, 0.5],
      ],
      [0, 0, 1, 1],
    ),
  )
}

/** Arcs of light around a desk: news and talk. */
export const studio: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width } = drawing
  const floor = horizon + 130
  drawing.wall([
    [0, palette.near],
    [0.55, palette.sky[0]],
    [1, mix(palette.sky[0], palette.near, 0.5)],
  ])
  drawing.glow(focus, horizon - 90, 700, palette.sky[1], 0.85, 1.5)
  for (let i = 0; i < 9; i++) {
    const r = 150 + i * 72
    const colour = i % 3 === 1 ? palette.accent : i % 2 ? palette.sky[2] : palette.light
    // Angles are in radians and y points down, so negative ones lie above the centre. The two ends
    // are at most 2.65 apart, less than half a turn, which is why the large-arc flag in the path
    // can stay 0. Wider ranges would need that flag worked out.
    const from = random.between(-2.9, -2.2)
    const to = random.between(-1, -0.25)
    const at = (angle: number) =>
      `${Math.round(focus + Math.cos(angle) * r * 1.3)} ${Math.round(floor - 20 + Math.sin(angle) * r)}`
    drawing.line(
      `M${at(from)}A${Math.round(r * 1.3)} ${r} 0 0 1 ${at(to)}`,
      colour,
      i % 3 === 1 ? 12 : random.between(2, 22),
      `opacity="${random.between(0.3, 0.85).toFixed(2)}"`,
    )
  }
  for (let i = 0; i < 7; i++) {
    const x = focus + (i - 3) * 250
    const panel = drawing.linear([
      [0, palette.sky[2], 0.3],
      [1, palette.sky[1], 0.03],
    ])
    // What is added to the top is taken off the height, so the panels all end at floor - 80 while
    // their tops step down by 24 from the middle outwards.
    drawing.rect(x - 100, 110 + Math.abs(i - 3) * 24, 200, floor - 190 - Math.abs(i - 3) * 24, panel, 'rx="10"')
  }
  drawing.ellipse(
    focus,
    floor + 120,
    width * 0.62,
    150,
    drawing.linear([
      [0, mix(palette.sky[1], palette.light, 0.2)],
      [1, palette.near],
    ]),
  )
  drawing.ellipse(focus, floor + 130, width * 0.54, 122, mix(palette.sky[0], palette.near, 0.5))
  const guests = random.pick([1, 2, 2, 3])
  for (let i = 0; i < guests; i++) {
    // Centres the group on focus: two guests stand at -105 and 105, three at -210, 0 and 210. The
    // desk widens with their number, to 320 or 420 on each side, and is drawn afterwards so that
    // it hides their legs.
    const x = focus + (i - (guests - 1) / 2) * 210
    figure(
      drawing,
      random.pick(['standing', 'dress', 'coat'] as const),
      x,
      floor + 130,
      310,
      mix(palette.near, palette.sky[0], 0.2),
      i % 2 > 0,
    )
  }
  const [desk, half] = [floor + 6, 120 + guests * 100]
  drawing.path(
    `M${Math.round(focus - half)} ${desk}H${Math.round(focus + half)}L${Math.round(focus + half - 46)} ${desk + 160}H${Math.round(focus - half + 46)}Z`,
    drawing.linear([
      [0, palette.light],
      [0.07, mix(palette.sky[1], palette.light, 0.3)],
      [0.1, palette.sky[0]],
      [1, palette.near],
    ]),
  )
  drawing.rect(focus - half + 40, desk + 62, half * 2 - 80, 7, palette.accent)
}

/** Riders in a line over a hill road. */
export const race: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  sky(drawing, look)
  orb(drawing, focus, horizon - 170, 120, palette.light, 0.7)
  for (let i = 0; i < 4; i++) {
    const hill = fractal(random, 620 - i * 80, 3)
    drawing.path(
      silhouette(drawing, x => horizon - 40 + i * 62 - hill(x) * 70),
      mix(palette.far, palette.near, i * 0.2),
    )
    mist(drawing, horizon + 20 + i * 62, 100, palette.sky[2], 0.35)
  }
  // The road climbs to the right by 0.08 per unit, an angle of about 4.6 degrees. The streaks and
  // the riders are turned by the same -4.6, so a change of slope has to be made in all three
  // places.
  const lane = (x: number) => horizon + 190 - (x - width * 0.5) * 0.08
  drawing.polygon(
    [
      [0, lane(0)],
      [width, lane(width)],
      [width, height],
      [0, height],
    ],
    drawing.linear([
      [0, mix(palette.near, palette.light, 0.25)],
      [0.1, mix(palette.near, palette.far, 0.35)],
      [1, palette.near],
    ]),
  )
  for (let i = 0; i < 26; i++) {
    const y = random.between(40, height)
    drawing.rect(
      random() * width,
      y,
      random.between(120, 460),
      random.between(1, 4),
      palette.light,
      `opacity="${random.between(0.05, 0.25).toFixed(2)}" transform="rotate(-4.6 ${Math.round(focus)} ${Math.round(horizon)})"`,
    )
  }
  const shirts = [palette.accent, palette.light, palette.sky[1], palette.sky[2], palette.far]
  // Counts down so that the leader, i = 0, is painted last and over those behind. From back to
  // front x goes from focus - 370 to focus + 270 and size from 1.00 to 1.35. With five colours for
  // six riders, the last one wears the same as the leader.
  for (let i = 5; i >= 0; i--) {
    const x = focus + 270 - i * 128
    const size = 1.35 - i * 0.07
    drawing.group(
      `transform="translate(${Math.round(x)} ${Math.round(lane(x) + 12)}) rotate(-4.6) scale(${size.toFixed(2)})"`,
      () => {
        drawing.add(
          `<g fill="none" stroke="${palette.near}" stroke-width="5"><circle cx="-42" cy="-28" r="27"/><circle cx="44" cy="-28" r="27"/><path d="M-42-28L-14-68L32-68L4-30ZM32-76L44-28M-14-68L-17-78"/></g>`,
        )
        drawing.path('M-26-88Q-4-124 26-114L44-84L37-78L20-98Q8-84-6-76Z', shirts[i % 5] as string)
        drawing.path('M-24-88L-4-76L10-54L0-26L8-22L-8-20L-4-48L-20-62Z', palette.near)
        drawing.ellipse(38, -122, 15, 11, shirts[(i + 2) % 5] as string)
      },
    )
  }
}

/** Fireworks, lanterns and people close together. */
export const feast: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  sky(drawing, look, height)
  stars(drawing, look, 60, horizon)
  for (let string = 0; string < 5; string++) {
    // A quadratic curve goes only halfway towards its control point, so the path puts that point
    // at twice sag to make the cord hang by about sag.
    const [y, sag] = [90 + string * 74, random.between(60, 130)]
    const from = random.between(-80, 20)
    drawing.line(
      `M${Math.round(from)} ${y}Q${Math.round(focus)} ${Math.round(y + sag * 2)} ${Math.round(width - from)} ${y - 20}`,
      palette.near,
      2,
      'opacity=".7"',
    )
    const count = Math.round(width / 110)
    // The loop includes count, so lanterns hang at both ends: a width of 1650 gives 15 steps and
    // 16 lanterns. The width must be at least 55, otherwise count is 0 and t becomes NaN.
    for (let i = 0; i <= count; i++) {
      const t = i / count
      // These two lines evaluate the cord's own curve at t, with the same three points as its
      // path, so the lanterns stay on it. Change the path and both lines together.
      const x = (1 - t) ** 2 * from + 2 * t * (1 - t) * focus + t * t * (width - from)
      const ly = (1 - t) ** 2 * y + 2 * t * (1 - t) * (y + sag * 2) + t * t * (y - 20)
      const colour = random.pick([
        palette.light,
        palette.accent,
        palette.sky[2],
        mix(palette.accent, palette.light, 0.5),
      ])
      const size = 12 + string * 4
      drawing.glow(x, ly + size, size * 4, colour, 0.5)
      drawing.ellipse(
        x,
        ly + size,
        size * 0.9,
        size * 1.1,
        drawing.linear([
          [0, mix(colour, palette.light, 0.6)],
          [1, mix(colour, palette.near, 0.25)],
        ]),
      )
    }
  }
  drawing.glow(focus, horizon + 150, 560, palette.light, 0.6, 1.6)
  // People are layered from the back: two rows, then the two figures, then a larger row in front
  // of them. That last row has a hand chance of 0, so no raised arm crosses the pair.
  crowd(drawing, look, horizon + 130, 62, mix(palette.near, palette.far, 0.42), 0.02)
  crowd(drawing, look, horizon + 190, 88, mix(palette.near, palette.far, 0.2), 0.05)
  figure(drawing, 'dancer', focus - 60, horizon + 210, 260, palette.near)
  figure(drawing, 'dress', focus + 46, horizon + 210, 240, palette.near)
  crowd(drawing, look, horizon + 280, 126, palette.near, 0)
}
