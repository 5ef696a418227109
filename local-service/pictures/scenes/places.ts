/*
 * Paints nine scenes, each a function that takes a drawing and a look and adds shapes to the
 * drawing without returning a picture. The look supplies the palette, the random source, the focus
 * (the x position the composition gathers around) and the horizon. Shapes go down from back to
 * front, so the order of calls decides what hides what, and many steps rely on a later shape
 * covering the rough end of an earlier one. Smaller y is higher up, so heights are subtracted. The
 * local skyline helper serves the layered city, while shared terrain and figure helpers fill in
 * skies, ridges, houses and people.
 */
import { mix } from '../colour'
import type { Drawing, Look, Scene } from '../Drawing'
import { figure, house } from '../figures'
import { birds, clouds, fractal, mist, orb, peaks, silhouette, sky, stars } from '../terrain'

/**
 * Listing 'flat' twice gives it two of the six places in the pick. It has no branch in skyline,
 * because the closing H already draws a level top.
 */
const ROOFS = ['flat', 'flat', 'mast', 'step', 'slant', 'dome'] as const

/** One row of buildings as a single shape, with the windows that are lit. */
const skyline = (
  drawing: Drawing,
  { random, palette, focus }: Look,
  ground: number,
  size: { wide: number; tall: number },
  colour: string,
  lit: number,
) => {
  // All buildings of a row go into one path in one colour. Windows are collected apart because
  // they need other colours and must lie on top.
  let d = ''
  const windows: string[] = []
  // The row starts and ends 20 units outside the picture so no bare edge shows. The step is at the
  // end of the body, since it depends on the random width.
  for (let x = -20; x < drawing.width + 20; ) {
    const w = size.wide * random.between(0.6, 1.5)
    // Buildings shrink with distance from the focus, but never below 0.38 of their height. In a
    // picture 1000 wide, a centre 475 away gives 475 / 950 = 0.5, so half height.
    const pull = 1 - Math.min(0.62, Math.abs(x + w / 2 - focus) / (drawing.width * 0.95))
    const h = size.tall * random.between(0.45, 1.1) * pull
    const top = ground - h
    // The outline climbs the left side and stops at the top left corner, where every roof branch
    // has to begin.
    d += `M${Math.round(x)} ${ground}V${Math.round(top)}`
    const roof = random.pick(ROOFS)
    // The mast rises and falls by the same share of h, which brings the pen back to roof level for
    // the closing H.
    if (roof === 'mast') d += `H${Math.round(x + w * 0.48)}v${Math.round(-h * 0.22)}h3v${Math.round(h * 0.22)}`
    if (roof === 'step')
      d += `h${Math.round(w * 0.2)}v${Math.round(-h * 0.08)}h${Math.round(w * 0.5)}v${Math.round(h * 0.08)}`
    // The slant already ends above the right edge, so the H that follows has no length and V drops
    // straight to the ground.
    if (roof === 'slant') d += `L${Math.round(x + w)} ${Math.round(top - w * 0.3)}`
    if (roof === 'dome') d += `q${Math.round(w / 2)} ${Math.round(-w * 0.45)} ${Math.round(w)} 0`
    d += `H${Math.round(x + w)}V${ground}Z`
    if (lit > 0) {
      // The window grid coarsens with the row's building width: 46 would give columns about 10.8
      // apart, 92 gives about 12.7.
      const [column, row] = [9 + size.wide * 0.04, 15 + size.wide * 0.05]
      // Margins keep windows off the walls, roof and ground. A building too small for them gets
      // none, and a window that fails its chance is not drawn at all.
      for (let wx = x + 7; wx < x + w - 8; wx += column)
        for (let wy = top + 12; wy < ground - 8; wy += row)
          if (random.chance(lit))
            windows.push(
              `M${Math.round(wx)} ${Math.round(wy)}h${Math.round(column * 0.46)}v${Math.round(row * 0.5)}h${-Math.round(column * 0.46)}Z`,
            )
    }
    // The gap can be as low as -2, so neighbours may overlap slightly. The width is far larger
    // than that, so x still advances and the loop ends.
    x += w + random.between(-2, 10)
  }
  drawing.path(d, colour)
  if (windows.length) {
    // Every fifth window, starting with the first, goes to the accent path below; the other four
    // go here. That keeps hundreds of windows down to two paths.
    drawing.path(windows.filter((_, i) => i % 5).join(''), palette.light, 'opacity=".62"')
    drawing.path(windows.filter((_, i) => i % 5 === 0).join(''), palette.accent, 'opacity=".9"')
  }
}

/** A layered skyline, reflected in water. */
export const city: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  const shore = horizon + 110
  sky(drawing, look, shore)
  stars(drawing, look, 60, horizon * 0.5)
  orb(
    drawing,
    focus + random.pick([-1, 1]) * 170,
    horizon - random.between(270, 360),
    random.between(44, 90),
    palette.light,
    0.6,
  )
  clouds(drawing, look, 5, horizon * 0.25, horizon * 0.7)
  // Rows run from back to front: the rear ones are taller and narrower, the front ones lower and
  // wider. The rear row has lit 0, which skips its windows entirely.
  const rows = [
    { wide: 46, tall: 430, depth: 0.2, lit: 0 },
    { wide: 64, tall: 370, depth: 0.5, lit: 0.14 },
    { wide: 92, tall: 270, depth: 0.86, lit: 0.24 },
  ]
  for (const { wide, tall, depth, lit } of rows) {
    skyline(drawing, look, shore, { wide, tall }, mix(palette.far, palette.near, depth), lit)
    // Mist follows each row, so it veils that row but not the next one. Its last argument falls
    // from 0.30 to 0.21 to about 0.10 as the rows come closer.
    mist(drawing, shore - 40, 190, palette.sky[2], 0.36 - depth * 0.3)
  }
  drawing.wall(
    [
      [0, mix(palette.sky[2], palette.near, 0.5)],
      [0.3, mix(palette.sky[1], palette.near, 0.6)],
      [1, palette.near],
    ],
    shore,
  )
  // One depth value sets position, size and opacity together, which keeps the reflections in
  // perspective: near the shore they are 8 wide at opacity 0.55, at the bottom 78 wide at 0.15.
  for (let i = 0; i < 70; i++) {
    const depth = random()
    // The second chance is only taken when the first fails, so the shares are 25% accent, 30% sky
    // and 45% light.
    const colour = random.chance(0.25) ? palette.accent : random.chance(0.4) ? palette.sky[2] : palette.light
    drawing.rect(
      random() * width,
      shore + 6 + depth * (height - shore),
      8 + depth * 70,
      1.5 + depth * 3.5,
      colour,
      `opacity="${(0.55 - depth * 0.4).toFixed(2)}" rx="2"`,
    )
  }
}

/** A wet street at night: façades to both sides, one lamp, one figure. */
export const street: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  const eye = horizon + 40
  drawing.wall([
    [0, palette.sky[0]],
    [0.5, palette.sky[1]],
    [0.66, palette.sky[2]],
    [1, palette.near],
  ])
  drawing.glow(focus, eye - 40, 420, palette.light, 0.85)
  for (const side of [-1, 1]) {
    // Each side starts at the picture's border and works inwards. The spans add up to 0.94 and are
    // cut by 0.97, so the walls stop about 9% of the reach short of the focus.
    let edge = side < 0 ? 0 : width
    const spans = [0.42, 0.26, 0.16, 0.1]
    const reach = side < 0 ? focus : width - focus
    spans.forEach((span, i) => {
      const next = edge - side * -1 * 0 + -side * reach * span * 0.97
      // This is 1 at the picture's border and 0 at the focus. It divides by reach, so the focus
      // must lie strictly between 0 and width.
      const near = (x: number) => Math.abs(x - focus) / reach
      // Both lines close in on eye level as near falls, which makes the perspective. At the border
      // the foot is eye + 318, the height at which the road polygon below begins, so change the
      // two together.
      const [top, foot] = [
        (x: number) => eye - 90 - near(x) * (eye * 1.05) + i * 12,
        (x: number) => eye + 8 + near(x) * 310,
      ]
      const colour = mix(palette.near, palette.far, 0.06 + i * 0.17)
      drawing.polygon(
        [
          [edge, top(edge)],
          [next, top(next)],
          [next, foot(next)],
          [edge, foot(edge)],
        ],
        colour,
      )
      for (let c = 0; c < 4; c++)
        for (let r = 0; r < 5; r++) {
          if (!random.chance(0.3)) continue
          // Window corners are set as fractions of the wall, first along it and then between top
          // and foot at that x, so they slant with the façade. The last row ends at 0.79, leaving
          // the street level blank.
          const at = (part: number) => edge + (next - edge) * part
          const [x1, x2] = [at(0.1 + c * 0.23), at(0.22 + c * 0.23)]
          const y = (x: number, part: number) => top(x) + (foot(x) - top(x)) * part
          const [from, to] = [0.1 + r * 0.15, 0.19 + r * 0.15]
          drawing.polygon(
            [
              [x1, y(x1, from)],
              [x2, y(x2, from)],
              [x2, y(x2, to)],
              [x1, y(x1, to)],
            ],
            random.chance(0.3) ? palette.accent : palette.light,
            'opacity=".55"',
          )
        }
      // The next façade starts exactly where this one ended, so the wall has no gaps.
      edge = next
    })
  }
  drawing.polygon(
    [
      [0, height],
      [0, eye + 318],
      [focus - 8, eye + 8],
      [focus + 8, eye + 8],
      [width, eye + 318],
      [width, height],
    ],
    drawing.linear([
      [0, mix(palette.light, palette.far, 0.4)],
      [0.3, mix(palette.far, palette.near, 0.7)],
      [1, palette.near],
    ]),
  )
  for (let i = 0; i < 46; i++) {
    const depth = random()
    drawing.ellipse(
      focus + (random() - 0.5) * (60 + depth * 420),
      eye + 20 + depth * 330,
      8 + depth * 60,
      1.5 + depth * 4,
      random.chance(0.25) ? palette.accent : palette.light,
      `opacity="${(0.5 - depth * 0.32).toFixed(2)}"`,
    )
  }
  // The cone of light, the post, the shade and the glow all hang on this x. The cone comes first
  // so that the post stands in front of it.
  const lamp = focus + random.pick([-1, 1]) * 190
  drawing.polygon(
    [
      [lamp - 8, eye - 236],
      [lamp + 8, eye - 236],
      [lamp + 150, eye + 170],
      [lamp - 150, eye + 170],
    ],
    drawing.linear([
      [0, palette.light, 0.55],
      [1, palette.light, 0],
    ]),
  )
  drawing.rect(lamp - 4, eye - 240, 8, 400, palette.near)
  drawing.path(`M${lamp - 26} ${eye - 236}h52l-12-20h-28Z`, palette.near)
  drawing.glow(lamp, eye - 230, 120, palette.light, 0.9)
  figure(drawing, 'coat', focus, eye + 150, 200, palette.near)
  // This dark strip begins at the same y that was passed to the figure, so move both together.
  drawing.polygon(
    [
      [focus - 12, eye + 150],
      [focus + 12, eye + 150],
      [focus + 80, height],
      [focus - 50, height],
    ],
    palette.near,
    'opacity=".5"',
  )
  let rain = ''
  for (let i = 0; i < 110; i++)
    rain += `M${Math.round(random() * width)} ${Math.round(random() * height)}l-5 ${random.whole(18, 40)}`
  drawing.line(rain, palette.light, 1.2, 'opacity=".2"')
}

/** A wall of windows at night; behind some of them, people. */
export const facade: Scene = (drawing, look) => {
  const { palette, random, focus } = look
  const { width, height } = drawing
  drawing.wall([
    [0, mix(palette.near, palette.sky[0], 0.75)],
    [1, palette.near],
  ])
  // Columns aim at about 178 units but never drop below four. A width of 1600 gives 9 columns of
  // roughly 177.8.
  const [columns, rows] = [Math.max(4, Math.round(width / 178)), 5]
  const [cell, floor] = [width / columns, height / rows]
  // The cap matters when the focus equals the width, as the division would then give an index one
  // past the last column.
  const chosen = Math.min(columns - 1, Math.floor(focus / cell))
  for (let c = 0; c < columns; c++)
    for (let r = 0; r < rows; r++) {
      const [x, y, w, h] = [c * cell + cell * 0.2, r * floor + floor * 0.18, cell * 0.6, floor * 0.62]
      // The window in the focus column and middle row is lit without asking chance, so there is at
      // least one lit window.
      const special = c === chosen && r === 2
      const lit = special || random.chance(0.34)
      drawing.rect(x - 7, y - 7, w + 14, h + 14, mix(palette.near, palette.far, 0.3))
      if (!lit) {
        drawing.rect(
          x,
          y,
          w,
          h,
          drawing.linear([
            [0, mix(palette.sky[0], palette.near, 0.5)],
            [1, mix(palette.sky[1], palette.near, 0.6)],
          ]),
        )
        drawing.polygon(
          [
            [x + w * 0.1, y],
            [x + w * 0.4, y],
            [x + w * 0.1, y + h],
            [x, y + h],
            [x, y + h * 0.3],
          ],
          palette.light,
          'opacity=".05"',
        )
      } else {
        const glow = special
          ? palette.accent
          : random.pick([palette.light, palette.sky[2], mix(palette.light, palette.accent, 0.4)])
        // The halo goes under its own pane, and cells drawn later paint over part of it.
        if (special) drawing.glow(x + w / 2, y + h / 2, 420, glow, 0.55)
        drawing.rect(
          x,
          y,
          w,
          h,
          drawing.linear([
            [0, mix(glow, palette.light, 0.5)],
            [1, mix(glow, palette.near, 0.3)],
          ]),
        )
        // The chosen window gets a figure, other lit ones a figure or a pair of curtains. The
        // figure is set 22 below the pane, a strip that the 26 high sill covers afterwards.
        if (special || random.chance(0.5))
          figure(
            drawing,
            random.pick(['standing', 'dress', 'coat', 'musician'] as const),
            x + w * random.between(0.35, 0.65),
            y + h + 22,
            h * 0.98,
            palette.near,
          )
        else
          drawing.path(
            `M${x} ${y}h${w * 0.22}q${-w * 0.02} ${h * 0.6} ${-w * 0.22} ${h}ZM${x + w} ${y}h${-w * 0.22}q${w * 0.02} ${h * 0.6} ${w * 0.22} ${h}Z`,
            mix(glow, palette.near, 0.55),
          )
      }
      drawing.rect(x - 12, y + h, w + 24, 26, mix(palette.near, palette.far, 0.16))
      drawing.rect(x + w / 2 - 2, y, 4, h, palette.near, 'opacity=".8"')
    }
}

/** Arches one behind the other, and light at the end. */
export const arches: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  drawing.rect(0, 0, width, height, palette.near)
  const layers = 7
  for (let i = 0; i < layers; i++) {
    const depth = i / (layers - 1)
    // Each arch is 0.69 times the scale of the one before, from 1.9 down to about 0.2. Every
    // opening is filled and laid over the larger one, leaving a rim of it visible.
    const scale = 1.9 * 0.69 ** i
    const [half, foot] = [width * 0.25 * scale + 40, horizon + 60 + 250 * scale]
    const spring = horizon - 190 * scale
    // The nearest arch stands halfway between the focus and the middle of the picture. The offset
    // shrinks with depth, and the last arch sits exactly on the focus.
    const x = focus + (width / 2 - focus) * (1 - depth) * 0.5
    const colour =
      i === layers - 1
        ? palette.light
        : mix(palette.near, mix(palette.far, palette.sky[2], 0.45), (depth * 0.96 + 0.07) ** 1.15)
    // The arc's radius is half its span, so the top is a semicircle resting on the two uprights.
    const d = `M${Math.round(x - half)} ${Math.round(foot)}V${Math.round(spring)}a${Math.round(half)} ${Math.round(half)} 0 0 1 ${Math.round(half * 2)} 0V${Math.round(foot)}Z`
    drawing.path(
      d,
      drawing.linear(
        [
          [0, mix(colour, palette.near, 0.22)],
          [0.7, colour],
          [1, mix(colour, palette.near, 0.35)],
        ],
        [random.between(0, 0.3), 0, 0.8, 1],
      ),
    )
  }
  drawing.glow(focus, horizon, 520, palette.light, 0.7)
  drawing.polygon(
    [
      [focus - 24, horizon + 84],
      [focus + 24, horizon + 84],
      [focus + 330, height],
      [focus - 260, height],
    ],
    drawing.linear([
      [0, palette.light, 0.7],
      [1, palette.light, 0.03],
    ]),
  )
  figure(drawing, random.pick(['dress', 'standing', 'walking'] as const), focus + 26, horizon + 172, 168, palette.near)
}

/** A staircase seen from above, turning into the dark. */
export const staircase: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  drawing.rect(0, 0, width, height, palette.near)
  const [cx, cy] = [focus, horizon - 70]
  const turns = 3.3
  const steps = 92
  // A random start angle turns the whole spiral. In this function 6.28 stands for a full circle in
  // radians.
  const turn = random.between(0, 6.28)
  const point = (angle: number, radius: number) =>
    [cx + Math.cos(angle) * radius * 1.06, cy + Math.sin(angle) * radius] as const
  // The radius shrinks by 3.4% a step, which halves it about every 20 steps. Fractions are valid
  // input, and both the treads and the rail use them.
  const radiusAt = (i: number) => 1180 * 0.966 ** i
  for (let i = 0; i < steps; i++) {
    // Each tread reaches 6% into the next one's angle. The next tread paints over the excess, so
    // no seam shows between them.
    const [from, to] = [turn + (i / steps) * turns * 6.28, turn + ((i + 1.06) / steps) * turns * 6.28]
    const [outer, inner] = [radiusAt(i), radiusAt(i) * 0.56]
    // Brightness depends on direction alone: full at angle 2.2 and zero opposite, so the light
    // seems to come from one side on every turn.
    const light = 0.5 + 0.5 * Math.cos(from - 2.2)
    const shade = mix(
      mix(palette.near, palette.far, 0.25 + 0.55 * light),
      palette.light,
      light * 0.42 * (0.35 + i / steps),
    )
    drawing.polygon(
      [point(from, outer), point(to, radiusAt(i + 1.06)), point(to, radiusAt(i + 1.06) * 0.56), point(from, inner)],
      i % 2 ? shade : mix(shade, palette.near, 0.34),
    )
  }
  // The rail follows the inner edge of the treads and must use the same 0.56. Two points a step
  // make it smoother than the treads.
  const rail = Array.from({ length: steps * 2 }, (_, i) =>
    point(turn + (i / 2 / steps) * turns * 6.28, radiusAt(i / 2) * 0.56),
  )
  drawing.line(`M${rail.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`, palette.accent, 8)
  drawing.glow(cx, cy, 150, palette.light, 0.95)
  drawing.circle(cx, cy, 15, palette.light)
}

/** A dark room and one tall window. */
export const room: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  drawing.rect(
    0,
    0,
    width,
    height,
    drawing.linear(
      [
        [0, mix(palette.near, palette.sky[0], 0.4)],
        [1, palette.near],
      ],
      [0, 0, 1, 1],
    ),
  )
  const floor = horizon + 150
  // The window's height works out as horizon - 40, so the horizon has to be greater than 40. Its
  // lower edge ends 106 above the floor line.
  const [x, y, w, h] = [focus - 170, 84, 340, floor - 190]
  drawing.glow(focus, y + h / 2, 640, palette.sky[2], 0.5)
  drawing.rect(0, floor, width, height - floor, mix(palette.near, palette.sky[0], 0.22))
  // The clip holds the view inside the window, since the glow and the hills are not given its
  // bounds themselves.
  drawing.group(`clip-path="${drawing.clip(`<rect x="${x}" y="${y}" width="${w}" height="${h}"/>`)}"`, () => {
    drawing.rect(
      x,
      y,
      w,
      h,
      drawing.linear([
        [0, palette.sky[1]],
        [0.7, palette.sky[2]],
        [1, palette.light],
      ]),
    )
    drawing.glow(focus + 60, y + h * 0.6, 260, palette.light, 0.9)
    const far = peaks(random, 160, 4)
    drawing.path(
      silhouette(drawing, v => y + h * 0.84 - far(v) * 22),
      mix(palette.far, palette.near, 0.2),
    )
    const hills = fractal(random, 190, 3)
    drawing.path(
      silhouette(drawing, v => y + h * 0.92 - hills(v) * 20),
      mix(palette.far, palette.near, 0.55),
    )
  })
  // The bars are drawn after the group and outside its clip, so the frame can overlap the window's
  // edges by 5.
  for (const bar of [0, 1, 2, 3]) drawing.rect(x + (w / 3) * bar - 5, y - 5, 10, h + 10, palette.near)
  for (const bar of [0, 1, 2]) drawing.rect(x - 5, y + (h / 2) * bar - 5, w + 10, 10, palette.near)
  // One patch of light falls from each pane column. The lower ends shift by -60, 0 and 60, so the
  // patches fan out towards the viewer.
  for (let i = 0; i < 3; i++) {
    const left = x + (w / 3) * i + 12
    drawing.polygon(
      [
        [left, floor + 6],
        [left + w / 3 - 22, floor + 6],
        [left + w / 3 - 60 + (i - 1) * 60, height],
        [left - 70 + (i - 1) * 60, height],
      ],
      drawing.linear([
        [0, palette.sky[2], 0.6],
        [1, palette.sky[2], 0.05],
      ]),
    )
  }
  // Multiplying the horizontal steps by side mirrors one curtain into two. They add up to zero
  // (118 + 14 - 96 - 36), so the path returns to its own x before closing. The gradient is
  // reversed to match.
  for (const side of [-1, 1]) {
    const at = focus + side * 176
    const cloth = drawing.linear(
      [
        [0, palette.near],
        [1, mix(palette.accent, palette.near, 0.45)],
      ],
      side > 0 ? [1, 0, 0, 0] : [0, 0, 1, 0],
    )
    drawing.path(
      `M${at} ${y - 34}h${side * 118}q${side * -12} ${h * 0.6} ${side * 14} ${floor - y + 40}h${side * -96}q${side * 10} ${-h * 0.5} ${side * -36} ${-(floor - y) - 6}Z`,
      cloth,
    )
  }
  const kind = random.pick(['dress', 'standing', 'coat'] as const)
  figure(drawing, kind, focus + random.pick([-64, 58]), floor + 70, 350, palette.near)
}

/** Houses huddled under a slope, windows lit. */
export const village: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { height } = drawing
  sky(drawing, look)
  stars(drawing, look, 90, horizon * 0.8)
  orb(drawing, focus - 220, horizon - 330, 40, palette.light, 0.6)
  for (let i = 0; i < 3; i++) {
    const range = peaks(random, 480 - i * 100, 5)
    const base = horizon - 40 + i * 56
    const colour = mix(palette.far, palette.near, i * 0.26)
    drawing.path(
      silhouette(drawing, x => base - range(x) * (110 - i * 26)),
      drawing.linear([
        [0, mix(colour, palette.light, 0.5 - i * 0.15)],
        [0.5, colour],
      ]),
    )
    mist(drawing, base + 60, 120, palette.sky[2], 0.35)
  }
  const slope = fractal(random, 620, 3)
  const snow = mix(palette.far, palette.light, 0.35)
  for (let row = 0; row < 3; row++) {
    const base = horizon + 110 + row * 84
    // Terrain and houses share this function, so the houses follow the drawn slope. Shifting the
    // input by 300 per row gives each row another stretch of the same curve.
    const ground = (x: number) => base + slope(x + row * 300) * 22
    drawing.path(
      silhouette(drawing, ground),
      drawing.linear([
        [0, mix(snow, palette.near, 0.14 + row * 0.2)],
        [1, mix(snow, palette.near, 0.55 + row * 0.12)],
      ]),
    )
    // Half the width of the row of houses; each row needs an entry. In row 0 the four houses stand
    // at about -230, -77, 77 and 230 from the focus, before the jitter.
    const spread = [230, 330, 430][row] as number
    for (let i = 0; i < 4 + row; i++) {
      const x = focus + (i / (3 + row) - 0.5) * 2 * spread + random.between(-24, 24)
      house(
        drawing,
        x,
        ground(x) + 6,
        50 + row * 20 + random.between(-6, 10),
        mix(palette.near, palette.far, 0.22 - row * 0.09),
        palette.accent,
      )
    }
    // The spire is drawn within the middle row's turn, so the front row's ground and houses come
    // in front of it.
    if (row === 1) {
      const x = focus + 20
      drawing.polygon(
        [
          [x - 17, ground(x)],
          [x - 17, ground(x) - 130],
          [x, ground(x) - 226],
          [x + 17, ground(x) - 130],
          [x + 17, ground(x)],
        ],
        palette.near,
      )
      drawing.rect(x - 5, ground(x) - 112, 10, 22, palette.accent)
    }
  }
  for (let i = 0; i < 90; i++)
    drawing.circle(random() * drawing.width, random() * height, random.between(1, 3.6), palette.light, 'opacity=".5"')
}

/** Towers on a crag, banners in the wind. */
export const castle: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  sky(drawing, look)
  orb(drawing, focus + 30, horizon - 250, 150, palette.light, 0.5)
  clouds(drawing, look, 8, horizon * 0.35, horizon * 0.95)
  const range = peaks(random, 420, 5)
  drawing.path(
    silhouette(drawing, x => horizon + 10 - range(x) * 70),
    mix(palette.far, palette.near, 0.12),
  )
  mist(drawing, horizon + 60, 200, palette.sky[2], 0.6)
  const rock = peaks(random, 90, 4)
  // A bell-shaped hump lifts the rock by 250 at the focus, and by about 92 at 210 to either side;
  // the noise then roughens it.
  const crag = (x: number) => horizon + 190 - 250 * Math.exp(-(((x - focus) / 210) ** 2)) - rock(x) * 14
  const stone = mix(palette.near, palette.far, 0.28)
  for (let i = 0; i < 7; i++) {
    const x = focus + (i - 3) * 48 + random.between(-7, 7)
    // Towers are tallest in the middle: the base of 170 falls by 48 per place to 26 at the ends,
    // before the random factor.
    const [w, top] = [random.between(26, 46), horizon - 120 - (170 - Math.abs(i - 3) * 48) * random.between(0.7, 1.15)]
    const wall = drawing.linear(
      [
        [0, mix(stone, palette.light, 0.22)],
        [0.6, stone],
        [1, palette.near],
      ],
      [0, 0, 1, 0],
    )
    // The wall runs 30 below the rock's outline. The crag is painted after the towers and hides
    // their feet.
    drawing.rect(x - w / 2, top, w, crag(x) - top + 30, wall)
    drawing.path(
      `M${Math.round(x - w * 0.66)} ${Math.round(top)}L${Math.round(x)} ${Math.round(top - w * 1.7)}L${Math.round(x + w * 0.66)} ${Math.round(top)}Z`,
      i % 2 ? palette.near : mix(palette.accent, palette.near, 0.4),
    )
    drawing.rect(x - 3, top + 26, 6, 16, palette.accent)
    // The three odd towers carry banners. Closing the pole returns the pen to its top, so the
    // cloth starts there.
    if (i % 2)
      drawing.path(
        `M${Math.round(x)} ${Math.round(top - w * 1.7 - 34)}v36h-2v-36Zq24 4 36 14q-20 2-36 6Z`,
        palette.accent,
      )
  }
  drawing.path(
    silhouette(drawing, crag, 7),
    drawing.linear([
      [0, mix(palette.near, palette.far, 0.3)],
      [0.6, palette.near],
    ]),
  )
  birds(drawing, look, 7, focus - 190, horizon - 260)
  mist(drawing, horizon + 210, 170, palette.sky[1], 0.5)
  const field = fractal(random, 500, 3)
  drawing.path(
    silhouette(drawing, x => drawing.height - 100 + field(x) * 26),
    palette.near,
  )
  // The walkers take their height from the same field curve as the ground, sampled at their own x,
  // so both expressions for x must stay alike.
  for (let i = 0; i < 3; i++)
    figure(
      drawing,
      i === 1 ? 'coat' : 'walking',
      focus - 250 + i * 46,
      drawing.height - 92 + field(focus - 250 + i * 46) * 26,
      74,
      mix(palette.near, palette.far, 0.1),
    )
}

/** A train on a viaduct in the evening. */
export const viaduct: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  sky(drawing, look)
  orb(drawing, width - focus, horizon - 210, 70, palette.light, 0.75)
  clouds(drawing, look, 6, horizon * 0.3, horizon * 0.8)
  for (let i = 0; i < 3; i++) {
    const range = peaks(random, 440 - i * 90, 5)
    drawing.path(
      silhouette(drawing, x => horizon - 30 + i * 66 - range(x) * 74),
      mix(palette.far, palette.near, i * 0.2),
    )
    mist(drawing, horizon + 40 + i * 66, 130, palette.sky[2], 0.4)
  }
  const deck = horizon + 20
  const stone = drawing.linear([
    [0, mix(palette.near, palette.far, 0.32)],
    [1, palette.near],
  ])
  const gap = 148
  let d = `M-20 ${deck}H${Math.round(width + 20)}V${height}H-20Z`
  // Starting from the remainder of the focus puts a pier centred on the focus. Going back two gaps
  // begins the row outside the picture. Each opening is 120 wide, between piers of 28.
  for (let x = (focus % gap) - gap * 2; x < width + gap; x += gap) {
    d += `M${Math.round(x + 14)} ${height}V${deck + 92}a${gap / 2 - 14} ${gap / 2 - 14} 0 0 1 ${gap - 28} 0V${height}Z`
  }
  // The wall and the arches are traced in the same direction, so the default fill rule would fill
  // the arches in; evenodd cuts them out.
  drawing.path(d, stone, 'fill-rule="evenodd"')
  drawing.rect(-10, deck - 9, width + 20, 13, palette.near)
  const start = focus - 250
  // Cars are 136 wide and 142 apart, which leaves gaps of 6. Index 4 is the front one, with its
  // own colour and a sloping nose whose drops of 40 and 11 match the 51 climbed at the back.
  for (let car = 0; car < 5; car++) {
    const x = start + car * 142
    drawing.path(
      `M${x} ${deck - 9}v-42q0-9 9-9h${car === 4 ? 96 : 118}q${car === 4 ? '30 6 34 40' : '9 0 9 9'}v${car === 4 ? 11 : 42}Z`,
      car === 4 ? palette.accent : mix(palette.accent, palette.near, 0.5),
    )
    for (let w = 0; w < 5; w++) drawing.rect(x + 13 + w * 23, deck - 48, 14, 18, palette.light)
  }
  drawing.glow(start + 710, deck - 26, 130, palette.light, 0.9)
  let steam = ''
  // The puffs trail back from the front car, each 54 further left, higher and 4 larger in radius.
  for (let i = 0; i < 12; i++)
    steam += `<circle cx="${Math.round(start + 600 - i * 54)}" cy="${Math.round(deck - 88 - i * 9 + random.between(-8, 8))}" r="${16 + i * 4}"/>`
  // Opacity sits on the group and not on the circles, so overlapping puffs do not grow denser.
  drawing.add(`<g fill="${palette.light}" opacity=".16">${steam}</g>`)
  // The bank comes last and covers the feet of the piers.
  const bank = fractal(random, 360, 4)
  drawing.path(
    silhouette(drawing, x => height - 74 + bank(x) * 30),
    palette.near,
  )
}
