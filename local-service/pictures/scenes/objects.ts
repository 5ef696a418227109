/*
 * Paints scenes built around a subject such as a clock face, a fox or a row of cranes. A scene is
 * handed a drawing to add shapes to and a look that holds the palette, the random source and the
 * focus and horizon that place things, and it returns nothing. Shapes added later lie over earlier
 * ones, so the scenes work from background to foreground and the order of calls is part of the
 * picture. Several subjects are drawn in local coordinates inside a group that moves, turns and
 * scales them.
 */
import { mix } from '../colour'
import type { Drawing, Look, Scene } from '../Drawing'
import { figure } from '../figures'
import { clouds, fractal, mist, noise, orb, peaks, silhouette, sky, stars } from '../terrain'

/** The backdrop of the object scenes: a dark room with one lamp. */
const backdrop = (drawing: Drawing, { palette, focus, horizon }: Look, floor = horizon + 170) => {
  drawing.wall([
    [0, mix(palette.near, palette.sky[0], 0.7)],
    [0.6, mix(palette.sky[0], palette.sky[1], 0.6)],
    [1, palette.sky[1]],
  ])
  drawing.glow(focus, horizon - 130, 640, palette.sky[2], 0.85, 1.2)
  drawing.wall(
    [
      [0, mix(palette.sky[1], palette.near, 0.45)],
      [0.5, palette.near],
    ],
    floor,
  )
  drawing.ellipse(focus, floor + 26, 420, 44, palette.light, 'opacity=".16"')
}

/**
 * The height is a tenth of wide, so 240 gives radii of 240 by 24, which looks flat on the ground.
 * Black holds 0.65 opacity up to 0.3 of the radius and fades to nothing at 1, so no hard edge
 * shows. Call it before drawing the object that stands on it.
 */
const shadow = (drawing: Drawing, x: number, y: number, wide: number) =>
  drawing.ellipse(
    x,
    y,
    wide,
    wide * 0.1,
    drawing.radial([
      [0.3, '#000000', 0.65],
      [1, '#000000', 0],
    ]),
  )

/** A large clock face in the water. */
export const clock: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  drawing.wall([
    [0, palette.sky[0]],
    [0.55, palette.sky[1]],
    [1, palette.sky[2]],
  ])
  stars(drawing, look, 70, horizon * 0.8)
  const [x, y, r] = [focus, horizon - 130, 292]
  drawing.glow(x, y, r * 2, palette.light, 0.6)
  drawing.circle(
    x,
    y,
    r + 24,
    drawing.linear(
      [
        [0, mix(palette.accent, palette.light, 0.4)],
        [0.5, mix(palette.accent, palette.near, 0.4)],
        [1, palette.accent],
      ],
      [0, 0, 1, 1],
    ),
  )
  drawing.circle(
    x,
    y,
    r,
    drawing.linear(
      [
        [0, palette.light],
        [1, mix(palette.light, palette.sky[1], 0.4)],
      ],
      [0, 0, 1, 1],
    ),
  )
  let ticks = ''
  for (let i = 0; i < 60; i++) {
    // A full turn of about 6.283 radians is split into 60 steps. When i is a multiple of 5 the
    // mark starts at 0.8 of the radius, otherwise at 0.9, and both kinds end at 0.95. With r at
    // 292 the long marks run from about 234 to 277. The pieces are joined into one path, so a
    // single line call draws the whole ring.
    const [angle, from] = [(i / 60) * 6.283, i % 5 ? r * 0.9 : r * 0.8]
    ticks += `M${Math.round(x + Math.cos(angle) * from)} ${Math.round(y + Math.sin(angle) * from)}L${Math.round(x + Math.cos(angle) * r * 0.95)} ${Math.round(y + Math.sin(angle) * r * 0.95)}`
  }
  drawing.line(ticks, palette.near, 6)
  for (const [long, thick] of [
    [0.52, 17],
    [0.76, 10],
  ] as const) {
    const angle = random() * 6.283
    drawing.line(
      `M${x} ${y}L${Math.round(x + Math.cos(angle) * r * long)} ${Math.round(y + Math.sin(angle) * r * long)}`,
      palette.near,
      thick,
    )
  }
  drawing.circle(x, y, 19, palette.accent)
  for (let i = 0; i < 5; i++) {
    // Five bands step down by 66 and shift towards the near colour by 0.22 at a time, from 0 to
    // 0.88. They must come after the clock, because they cover its lower part. The first has
    // opacity 0.82, so the dial still shows faintly through it below the waterline.
    const wave = noise(random, 150 + i * 50)
    const base = horizon + 36 + i * 66
    drawing.path(
      silhouette(drawing, v => base + wave(v) * 17, 12),
      mix(mix(palette.sky[1], palette.sky[0], 0.4), palette.near, i * 0.22),
      `opacity="${i ? 1 : 0.82}"`,
    )
  }
  figure(drawing, 'standing', x - 20, horizon + 96, 92, palette.near)
  drawing.path(`M${x - 84} ${horizon + 92}q64 22 128 0l-14 22q-50 12-100 0Z`, palette.near)
}

/** A violin standing in the light. */
export const violin: Scene = (drawing, look) => {
  const { palette, focus, horizon } = look
  backdrop(drawing, look)
  shadow(drawing, focus, horizon + 196, 240)
  const wood = drawing.linear(
    [
      [0, mix('#d98a3d', palette.light, 0.3)],
      [0.5, mix('#a4521f', palette.sky[1], 0.15)],
      [1, mix('#4a1d0e', palette.near, 0.5)],
    ],
    [0, 0, 1, 0.4],
  )
  // Inside the group the origin lies within the body and negative y runs up the neck; the whole
  // instrument is turned 13 degrees and enlarged 1.28 times. The order builds it up: neck, scroll
  // and pegs, then the body, then the fingerboard, bridge and strings over the wood.
  drawing.group(`transform="translate(${Math.round(focus)} ${horizon - 84}) rotate(13) scale(1.28)"`, () => {
    drawing.path('M-12-330H12L15-60H-15Z', mix(palette.near, '#000000', 0.3))
    drawing.path('M-16-372q-10-34 16-36q26 2 16 36l-3 46h-26Z', wood)
    for (const dy of [-366, -346]) drawing.rect(-34, dy, 68, 8, palette.near, 'rx="4"')
    drawing.path(
      'M0-120Q86-124 92-62Q92-22 62-6Q52 6 62 26Q112 50 108 128Q100 206 0 208Q-100 206-108 128Q-112 50-62 26Q-52 6-62-6Q-92-22-92-62Q-86-124 0-120Z',
      wood,
    )
    drawing.path('M-13-120H13L17 70H-17Z', mix(palette.near, '#000000', 0.35))
    drawing.path('M-40 104H40L34 114H-34ZM-12 140H12L20 204H-20Z', palette.near)
    drawing.line('M-60 20q14 14 6 44t6 44M60 20q-14 14-6 44t-6 44', palette.near, 7)
    drawing.line('M-8-330L-12 140M-3-330L-4 140M3-330L4 140M8-330L12 140', palette.light, 1.6, 'opacity=".8"')
  })
  drawing.line(
    `M${focus + 200} ${horizon - 420}L${focus + 130} ${horizon + 190}`,
    mix(palette.light, '#8a4b22', 0.45),
    8,
  )
  drawing.line(`M${focus + 216} ${horizon - 410}L${focus + 152} ${horizon + 180}`, palette.light, 2.5, 'opacity=".8"')
}

/** A bell with sound waves. */
export const bell: Scene = (drawing, look) => {
  const { palette, focus, horizon } = look
  sky(drawing, look, drawing.height)
  clouds(drawing, look, 7, 60, horizon)
  const [x, y] = [focus, horizon - 150]
  drawing.glow(x, y, 560, palette.light, 0.7)
  // Rings grow by 74 while stroke and opacity shrink: the first has radius 230, width 5 and
  // opacity 0.50, the seventh 674, 1.4 and 0.11. If more rings were added, the opacity would drop
  // below zero at i = 8. They come before the bell, which covers their centre.
  for (let i = 0; i < 7; i++)
    drawing.add(
      `<circle cx="${Math.round(x)}" cy="${y + 60}" r="${230 + i * 74}" fill="none" stroke="${palette.light}" stroke-width="${5 - i * 0.6}" opacity="${(0.5 - i * 0.065).toFixed(2)}"/>`,
    )
  drawing.rect(0, y - 286, drawing.width, 46, palette.near)
  const bronze = drawing.linear(
    [
      [0, mix(palette.accent, palette.light, 0.65)],
      [0.35, palette.accent],
      [0.75, mix(palette.accent, palette.near, 0.6)],
      [1, mix(palette.accent, palette.near, 0.3)],
    ],
    [0, 0, 1, 0],
  )
  drawing.group(`transform="translate(${Math.round(x)} ${y}) rotate(-11)"`, () => {
    // The strap starts at -250 and the beam ends at y - 240, so the two still overlap by about 5
    // once the group is turned 11 degrees. The clapper is painted before the bell, so the rim at
    // 192 hides its top.
    drawing.rect(-24, -250, 48, 60, palette.near)
    drawing.ellipse(30, 214, 30, 34, palette.near)
    drawing.path(
      'M-46-192Q0-218 46-192Q84-164 92-60Q100 70 156 150Q176 176 172 192H-172Q-176 176-156 150Q-100 70-92-60Q-84-164-46-192Z',
      bronze,
    )
    drawing.path(
      'M-94-40Q0-12 94-40L96-14Q0 16-96-14ZM-140 130Q0 168 140 130L152 148Q0 190-152 148Z',
      palette.near,
      'opacity=".34"',
    )
  })
  // One ridge function serves three hills. Adding i * 200 to v makes each hill read a different
  // stretch of it; without that the same outline would repeat at three heights.
  const range = peaks(look.random, 380, 5)
  for (let i = 0; i < 3; i++)
    drawing.path(
      silhouette(drawing, v => horizon + 140 + i * 64 - range(v + i * 200) * 40),
      mix(palette.far, palette.near, 0.3 + i * 0.35),
    )
}

/** A key with a long shadow, and the door it belongs to. */
export const key: Scene = (drawing, look) => {
  const { palette, focus, horizon } = look
  const { height } = drawing
  drawing.wall([
    [0, palette.near],
    [1, mix(palette.near, palette.sky[0], 0.8)],
  ])
  const [x, y] = [focus, horizon - 190]
  // The outline is a half circle of radius 74 on a flaring foot that ends 180 wide at y + 270,
  // which gives a keyhole-shaped opening of light. The light on the floor, the figure and its
  // shadow are placed at y + 272, right below it.
  drawing.path(`M${x - 74} ${y}a74 74 0 1 1 148 0q0 44-34 66l50 204h-180l50-204q-34-22-34-66Z`, palette.light)
  drawing.glow(x, y + 60, 620, palette.light, 0.8)
  drawing.polygon(
    [
      [x - 92, y + 272],
      [x + 92, y + 272],
      [x + 470, height],
      [x - 430, height],
    ],
    drawing.linear([
      [0, palette.light, 0.7],
      [1, palette.sky[2], 0.06],
    ]),
  )
  figure(drawing, 'coat', x, y + 272, 176, palette.near)
  drawing.polygon(
    [
      [x - 12, y + 272],
      [x + 12, y + 272],
      [x + 62, height],
      [x - 60, height],
    ],
    palette.near,
    'opacity=".55"',
  )
}

/** A moth at a lamp. */
export const moth: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  drawing.wall([
    [0, palette.near],
    [1, mix(palette.near, palette.sky[0], 0.7)],
  ])
  const [x, y] = [focus, horizon - 130]
  drawing.glow(x, y, 700, palette.sky[2], 0.75)
  drawing.glow(x, y, 330, palette.light, 0.95)
  // The shapes describe one wing only. A side of -1 makes the horizontal scale negative, which
  // mirrors the wing about x, spots and feeler included, while a side of 1 leaves it as drawn.
  const wing = (side: number) =>
    drawing.group(`transform="translate(${Math.round(x)} ${y}) scale(${side * 1.5} 1.5)"`, () => {
      const upper = drawing.linear([
        [0, mix(palette.sky[1], palette.light, 0.45)],
        [1, mix(palette.sky[0], palette.near, 0.5)],
      ])
      drawing.path('M6 10Q70 40 96 96Q92 142 52 150Q18 136 4 60Z', mix(palette.sky[1], palette.near, 0.3))
      drawing.path('M6-20Q70-120 198-128Q216-66 170-8Q120 46 6 22Z', upper)
      drawing.line('M8-8Q90-50 190-118M8 0Q90-16 188-60M8 8Q80 14 166-4', palette.near, 2, 'opacity=".5"')
      drawing.circle(128, -54, 25, palette.near, 'opacity=".7"')
      drawing.circle(128, -54, 16, palette.accent)
      drawing.circle(123, -59, 5, palette.light)
      drawing.circle(60, 104, 13, palette.near, 'opacity=".6"')
      drawing.line('M4-40Q30-90 54-96', palette.near, 4)
    })
  wing(1)
  wing(-1)
  // The wings begin 4 to 6 units from the centre, 6 to 9 once scaled by 1.5, so a gap would show
  // down the middle. The body has a half width of 20 and is painted after them to close it.
  drawing.ellipse(
    x,
    y + 12,
    20,
    92,
    drawing.linear([
      [0, mix(palette.sky[1], palette.light, 0.5)],
      [1, palette.near],
    ]),
  )
  // Two random numbers added together and lowered by 1 give an offset between -1 and 1 that is
  // most often near 0. The specks therefore gather around the lamp and thin out towards 520
  // sideways and 420 up or down.
  for (let i = 0; i < 60; i++)
    drawing.circle(
      x + (random() + random() - 1) * 520,
      y + (random() + random() - 1) * 420,
      random.between(1, 4),
      palette.light,
      'opacity=".5"',
    )
}

/** A suitcase on an empty platform. */
export const suitcase: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  sky(drawing, look)
  orb(drawing, width - focus, horizon - 250, 62, palette.light, 0.7)
  clouds(drawing, look, 7, 80, horizon)
  const hills = fractal(random, 420, 4)
  drawing.path(
    silhouette(drawing, v => horizon + 6 - hills(v) * 34),
    mix(palette.far, palette.near, 0.25),
  )
  const floor = horizon + 96
  drawing.rect(
    0,
    floor,
    width,
    height,
    drawing.linear([
      [0, mix(palette.far, palette.light, 0.25)],
      [0.06, mix(palette.far, palette.near, 0.45)],
      [1, palette.near],
    ]),
  )
  drawing.rect(0, floor - 12, width, 12, palette.light, 'opacity=".65"')
  const ground = floor + 110
  drawing.polygon(
    [
      [focus - 150, ground],
      [focus + 150, ground],
      [focus + 20, ground + 160],
      [focus - 330, ground + 160],
    ],
    palette.near,
    'opacity=".6"',
  )
  const leather = drawing.linear(
    [
      [0, mix(palette.accent, palette.light, 0.25)],
      [0.5, palette.accent],
      [1, mix(palette.accent, palette.near, 0.55)],
    ],
    [0, 0, 1, 0.5],
  )
  drawing.line(`M${focus - 46} ${ground - 222}v-22q0-20 20-20h52q20 0 20 20v22`, palette.near, 15)
  drawing.rect(focus - 166, ground - 222, 332, 222, leather, 'rx="20"')
  drawing.rect(focus - 166, ground - 126, 332, 7, palette.near, 'opacity=".5"')
  for (const dx of [-104, 80]) drawing.rect(focus + dx, ground - 222, 24, 222, mix(palette.accent, palette.near, 0.6))
  // The label is 84 by 54 with its middle at focus - 4 and ground - 65, where the circle sits. Its
  // numbers are picture coordinates, so the rotation has to name a pivot; without one it would
  // turn about the picture's origin and swing away from the case.
  drawing.add(
    `<g transform="rotate(-9 ${focus} ${ground - 60})"><rect x="${focus - 46}" y="${ground - 92}" width="84" height="54" fill="${palette.light}" rx="4"/><circle cx="${focus - 4}" cy="${ground - 65}" r="17" fill="${palette.sky[1]}"/></g>`,
  )
}

/** An open atlas with a landscape rising from its pages. */
export const atlas: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  backdrop(drawing, look, horizon + 90)
  const floor = horizon + 210
  shadow(drawing, focus, floor + 14, 470)
  for (let i = 0; i < 3; i++) {
    const shape = peaks(random, 190 - i * 30, 5)
    const colour = mix(palette.far, palette.near, i * 0.34)
    const line = (v: number) => {
      // This is 1 at focus and falls to 0 at 340 on either side. The clamp is needed because a
      // negative number raised to 0.7 gives NaN, which would break the path. Halfway out, at 170,
      // near is 0.75 and 0.75 ** 0.7 is about 0.82, so the first ridge keeps about 204 of its 250
      // there, not counting shape.
      const near = Math.max(0, 1 - ((v - focus) / 340) ** 2)
      return floor - 44 - near ** 0.7 * (250 - i * 76 + shape(v) * 62)
    }
    // The clip keeps the ridges within 350 of focus and above floor - 20, so the landscape belongs
    // to the book instead of running across the whole picture.
    drawing.group(
      `clip-path="${drawing.clip(`<rect x="${Math.round(focus - 350)}" y="0" width="700" height="${floor - 20}"/>`)}"`,
      () =>
        drawing.path(
          silhouette(drawing, line, 8),
          drawing.linear([
            [0, mix(colour, palette.light, 0.55 - i * 0.16)],
            [0.5, colour],
          ]),
        ),
    )
  }
  orb(drawing, focus + 130, horizon - 260, 36, palette.light, 0.7)
  const paper = mix(palette.light, palette.far, 0.12)
  // The second page is the first one mirrored through side. The gradient direction flips as well,
  // so that the plain paper colour starts at the fold on both pages and the outer edges come out
  // darker.
  for (const side of [-1, 1]) {
    drawing.path(
      `M${focus} ${floor + 6}Q${focus + side * 200} ${floor - 60} ${focus + side * 420} ${floor - 16}L${focus + side * 450} ${floor + 96}Q${focus + side * 210} ${floor + 40} ${focus} ${floor + 108}Z`,
      drawing.linear(
        [
          [0, paper],
          [1, mix(paper, palette.near, 0.3)],
        ],
        side > 0 ? [0, 0, 1, 0] : [1, 0, 0, 0],
      ),
    )
    drawing.line(
      `M${focus + side * 60} ${floor + 34}Q${focus + side * 210} ${floor - 10} ${focus + side * 400} ${floor + 30}M${focus + side * 70} ${floor + 60}Q${focus + side * 220} ${floor + 12} ${focus + side * 410} ${floor + 56}`,
      palette.accent,
      3,
      'opacity=".6" stroke-dasharray="14 12"',
    )
  }
  drawing.line(`M${focus} ${floor + 4}V${floor + 108}`, palette.near, 4, 'opacity=".5"')
}

/** A crown left on a rock. */
export const crown: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  sky(drawing, look)
  clouds(drawing, look, 9, 60, horizon)
  drawing.glow(focus, horizon - 120, 640, palette.light, 0.75)
  for (let i = 0; i < 3; i++) {
    const range = peaks(random, 460 - i * 90, 6)
    drawing.path(
      silhouette(drawing, v => horizon + i * 50 - range(v) * (96 - i * 20)),
      mix(palette.far, palette.near, i * 0.24),
    )
    mist(drawing, horizon + 50 + i * 50, 130, palette.sky[2], 0.4)
  }
  const rock = fractal(random, 80, 4)
  const top = horizon + 130
  // The rock is level, apart from small bumps, for 190 on both sides of focus and then drops 0.75
  // for each unit further out: at 390 away it is 150 lower. The crown reaches 112 * 1.5 = 168 to
  // each side, so it fits on the level part.
  drawing.path(
    silhouette(drawing, v => top + Math.max(0, Math.abs(v - focus) - 190) * 0.75 + rock(v) * 9, 8),
    drawing.linear([
      [0, mix(palette.near, palette.far, 0.35)],
      [0.4, palette.near],
    ]),
  )
  const gold = drawing.linear(
    [
      [0, mix('#ffd36e', palette.light, 0.5)],
      [0.45, '#e0a12f'],
      [1, mix('#8a5413', palette.near, 0.35)],
    ],
    [0, 0, 1, 0.2],
  )
  drawing.group(`transform="translate(${Math.round(focus)} ${top + 6}) rotate(-6) scale(1.5)"`, () => {
    drawing.ellipse(0, -36, 108, 20, mix('#6b3f0e', palette.near, 0.4))
    drawing.path('M-112-130L-74-74L-46-152L-6-78L0-168L8-78L48-152L76-74L112-130L104-18Q0 16-104-18Z', gold)
    drawing.path('M-107-44Q0-12 107-44L105-28Q0 4-105-28Z', palette.near, 'opacity=".28"')
    for (const [cx, cy] of [
      [-112, -134],
      [-46, -158],
      [0, -174],
      [48, -158],
      [112, -134],
    ] as const)
      drawing.circle(cx, cy, 10, palette.light)
    for (const cx of [-66, 0, 66]) drawing.ellipse(cx, -36 + Math.abs(cx) * -0.09, 10, 12, palette.accent)
  })
}

/** A cup by the window of a café. */
export const teacup: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  drawing.wall([
    [0, palette.sky[0]],
    [0.7, palette.sky[2]],
    [1, palette.sky[1]],
  ])
  for (let i = 0; i < 26; i++)
    drawing.circle(
      random() * width,
      random.between(40, horizon + 40),
      random.between(16, 64),
      random.pick([palette.light, palette.accent, palette.sky[2]]),
      `opacity="${random.between(0.1, 0.4).toFixed(2)}"`,
    )
  for (const part of [0.14, 0.5, 0.86])
    drawing.rect(width * part - 10, 0, 20, horizon + 120, palette.near, 'opacity=".75"')
  const table = horizon + 110
  drawing.rect(
    0,
    table,
    width,
    height,
    drawing.linear([
      [0, mix(palette.near, palette.light, 0.35)],
      [0.1, mix(palette.near, palette.far, 0.35)],
      [1, palette.near],
    ]),
  )
  shadow(drawing, focus + 20, table + 116, 300)
  const china = drawing.linear(
    [
      [0, '#ffffff'],
      [0.5, mix(palette.light, palette.sky[2], 0.2)],
      [1, mix(palette.sky[1], palette.near, 0.3)],
    ],
    [0, 0, 1, 0.2],
  )
  drawing.ellipse(focus, table + 98, 250, 42, china)
  drawing.ellipse(focus, table + 90, 150, 22, mix(palette.sky[1], palette.near, 0.3), 'opacity=".5"')
  drawing.line(`M${focus + 148} ${table - 92}q96-20 84 46q-16 62-116 56`, mix(palette.light, palette.sky[1], 0.2), 22)
  drawing.path(`M${focus - 170} ${table - 116}q6 176 112 204h116q106-28 112-204Z`, china)
  drawing.ellipse(focus, table - 116, 170, 32, mix(palette.light, palette.near, 0.16))
  drawing.ellipse(focus, table - 111, 152, 25, mix('#5b2c12', palette.near, 0.25))
  drawing.path(
    `M${focus - 165} ${table - 64}Q${focus} ${table - 18} ${focus + 165} ${table - 64}l-4 20Q${focus} ${table + 4} ${focus - 161} ${table - 44}Z`,
    palette.accent,
  )
  // Each plume climbs 290, comes back down to end 12 to the right of where it began, and closes,
  // so it is a thin ribbon and not a line. The sign of sway sets which way it bends, and it
  // changes from one plume to the next.
  for (const [dx, sway] of [
    [-50, 44],
    [6, -50],
    [60, 40],
  ] as const)
    drawing.path(
      `M${focus + dx} ${table - 140}q${sway}-70 0-140t0-150q${sway * 0.5} 74 14 150t-2 140Z`,
      drawing.linear([
        [0, palette.light, 0],
        [1, palette.light, 0.5],
      ]),
    )
}

/** A carnival mask. */
export const mask: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  drawing.wall([
    [0, palette.near],
    [0.6, palette.sky[0]],
    [1, palette.near],
  ])
  const [x, y] = [focus, horizon - 110]
  drawing.glow(x, y, 700, palette.sky[1], 0.9)
  for (let i = 0; i < 15; i++) {
    // The 90 taken off here is added back in the rotation, so the feathers turn by (i - 7) * 11
    // degrees, from -77 to 77, with the middle one upright. Length depends on the same distance
    // from the middle: 300 at i = 7 and 209 at both ends.
    const angle = -90 + (i - 7) * 11
    drawing.group(`transform="translate(${Math.round(x)} ${y - 40}) rotate(${angle + 90})"`, () => {
      const long = 300 - Math.abs(i - 7) * 13
      drawing.path(
        `M0 0Q-44 ${-long * 0.6} 0 ${-long}Q44 ${-long * 0.6} 0 0Z`,
        drawing.linear([
          [0, [palette.accent, palette.sky[2], palette.light][i % 3] as string],
          [1, palette.near],
        ]),
      )
      drawing.line(`M0-20V${-long + 16}`, palette.near, 2, 'opacity=".5"')
    })
  }
  const skin = drawing.linear(
    [
      [0, palette.light],
      [0.55, mix(palette.light, palette.sky[2], 0.4)],
      [1, mix(palette.sky[1], palette.near, 0.35)],
    ],
    [0, 0, 1, 0.3],
  )
  drawing.path(
    `M${x} ${y - 78}Q${x + 120} ${y - 136} ${x + 252} ${y - 66}Q${x + 246} ${y + 70} ${x + 122} ${y + 84}Q${x + 44} ${y + 82} ${x} ${y + 30}Q${x - 44} ${y + 82} ${x - 122} ${y + 84}Q${x - 246} ${y + 70} ${x - 252} ${y - 66}Q${x - 120} ${y - 136} ${x} ${y - 78}Z`,
    skin,
  )
  for (const side of [-1, 1]) {
    drawing.path(
      `M${x + side * 44} ${y + 6}Q${x + side * 112} ${y - 60} ${x + side * 186} ${y - 22}Q${x + side * 128} ${y + 46} ${x + side * 44} ${y + 6}Z`,
      palette.near,
    )
    drawing.circle(x + side * 114, y - 8, 9, palette.accent)
    drawing.line(
      `M${x + side * 30} ${y - 50}Q${x + side * 126} ${y - 110} ${x + side * 226} ${y - 52}`,
      palette.accent,
      6,
    )
  }
  for (let i = 0; i < 70; i++)
    drawing.rect(
      random() * width,
      random() * height,
      9,
      15,
      random.pick([palette.accent, palette.light, palette.sky[2]]),
      `opacity=".75" transform="rotate(${random.whole(0, 180)} ${Math.round(x)} ${y})"`,
    )
}

/** A fox in the snow, looking at the house. */
export const fox: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { height } = drawing
  sky(drawing, look)
  stars(drawing, look, 80, horizon * 0.7)
  orb(drawing, focus + 190, horizon - 310, 46, palette.light, 0.6)
  const snow = mix(palette.light, palette.far, 0.3)
  for (let i = 0; i < 4; i++) {
    const hill = fractal(random, 520 - i * 50, 3)
    drawing.path(
      silhouette(drawing, v => horizon - 20 + i * 78 - hill(v) * 40),
      mix(snow, palette.far, 0.85 - i * 0.27),
    )
  }
  const ground = horizon + 290
  shadow(drawing, focus + 30, ground, 210)
  const fur = mix('#e06a26', palette.accent, 0.25)
  // The origin is the point on the ground between the paws, so the ear tips at -284 end up 426
  // above ground after scaling. The tail is drawn first, then body, chest, head and face, so the
  // nearer parts cover the ones behind.
  drawing.group(`transform="translate(${Math.round(focus)} ${ground}) scale(1.5)"`, () => {
    drawing.path(
      'M40-20Q150-10 164-84Q166-126 136-140Q150-96 112-66Q84-48 46-56Z',
      drawing.linear([
        [0, palette.light],
        [0.3, fur],
        [1, mix(fur, palette.near, 0.35)],
      ]),
    )
    drawing.path(
      'M-62 0Q-76-84-34-146Q0-178 34-146Q76-84 62 0Z',
      drawing.linear([
        [0, fur],
        [1, mix(fur, palette.near, 0.45)],
      ]),
    )
    drawing.path('M-20 0Q-24-60 0-104Q24-60 20 0Z', palette.light, 'opacity=".85"')
    drawing.path(
      'M-62-214L-58-284L-22-242H22L58-284L62-214Q60-170 0-136Q-60-170-62-214Z',
      drawing.linear([
        [0, mix(fur, palette.light, 0.16)],
        [1, fur],
      ]),
    )
    drawing.path(
      'M-60-208Q-34-196-14-168L0-136Q-56-168-60-208ZM60-208Q34-196 14-168L0-136Q56-168 60-208Z',
      palette.light,
    )
    drawing.path('M-52-268L-50-232L-32-244ZM52-268L50-232L32-244Z', palette.near)
    drawing.ellipse(-25, -202, 6, 8, palette.near)
    drawing.ellipse(25, -202, 6, 8, palette.near)
    drawing.ellipse(0, -146, 9, 7, palette.near)
    drawing.path('M-46 0q0-20 20-20t20 20ZM6 0q0-20 20-20t20 20Z', palette.near)
  })
  for (let i = 0; i < 110; i++)
    drawing.circle(random() * drawing.width, random() * height, random.between(1.5, 5), palette.light, 'opacity=".75"')
}

/** Cranes over the water, containers in the colours of the evening. */
export const harbour: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  const quay = horizon + 120
  sky(drawing, look, quay)
  orb(drawing, width - focus, horizon - 120, 84, palette.light, 0.7)
  clouds(drawing, look, 8, horizon * 0.2, horizon * 0.8)
  const crane = (x: number, size: number, colour: string) => {
    // Turns crane units into a path point: dx runs right from the crane's middle and dy runs up
    // from the quay, both scaled by size. At size 1.36 the mast top, at(0, 350), is 476 above the
    // quay.
    const at = (dx: number, dy: number) => `${Math.round(x + dx * size)} ${Math.round(quay - dy * size)}`
    drawing.line(
      `M${at(-60, 0)}L${at(-40, 260)}M${at(60, 0)}L${at(40, 260)}M${at(-50, 130)}H${Math.round(x + 50 * size)}M${at(-60, 0)}L${at(50, 130)}M${at(0, 260)}L${at(0, 350)}M${at(0, 350)}L${at(-230, 262)}M${at(0, 350)}L${at(130, 262)}`,
      colour,
      7 * size,
    )
    drawing.line(`M${at(-260, 258)}L${at(150, 258)}`, colour, 17 * size)
    drawing.line(`M${at(-180, 250)}L${at(-180, 150)}`, colour, 3 * size)
    // The load is 68 wide and starts at -214, so its middle is at -180, right under the cable, and
    // its top is at 150, where the cable ends.
    drawing.rect(x - 214 * size, quay - 150 * size, 68 * size, 30 * size, palette.accent)
  }
  for (const [dx, size, depth] of [
    [430, 0.7, 0.3],
    [-420, 0.8, 0.42],
    [210, 0.95, 0.62],
    [-60, 1.36, 0.95],
  ] as const)
    crane(focus + dx, size, mix(palette.far, palette.near, depth))
  // Stacks are 92 apart and 88 wide, levels 34 apart and 31 high, which leaves thin gaps between
  // containers. A tall of 0 leaves the column empty. Counting from -9 puts stacks on both sides of
  // focus, and the quay painted next lies just under the lowest row.
  for (let column = -9; column < 12; column++) {
    const tall = random.whole(0, 3)
    for (let level = 0; level < tall; level++) {
      const colour = random.pick([
        palette.accent,
        palette.sky[1],
        mix(palette.sky[2], palette.near, 0.35),
        mix(palette.far, palette.near, 0.5),
        palette.near,
      ])
      drawing.rect(focus + column * 92, quay - 34 * (level + 1), 88, 31, mix(colour, palette.near, 0.25))
    }
  }
  drawing.rect(0, quay, width, 26, palette.near)
  drawing.rect(
    0,
    quay + 26,
    width,
    height,
    drawing.linear([
      [0, mix(palette.sky[1], palette.near, 0.5)],
      [1, palette.near],
    ]),
  )
  for (let i = 0; i < 60; i++) {
    // One depth drives the whole glint, so its signs of nearness agree. From 0 to 1 it moves from
    // quay + 34 to quay + 294, grows from 14 by 2 to 104 by 5, and fades from 0.60 to 0.15.
    const depth = random()
    drawing.rect(
      random() * width,
      quay + 34 + depth * 260,
      14 + depth * 90,
      2 + depth * 3,
      random.chance(0.3) ? palette.accent : palette.sky[2],
      `opacity="${(0.6 - depth * 0.45).toFixed(2)}" rx="2"`,
    )
  }
}

/** Shelves to the ceiling, a ladder and one reader. */
export const library: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  const wood = mix(mix('#4a2b18', palette.near, 0.45), palette.sky[0], 0.2)
  drawing.wall([
    [0, wood],
    [1, palette.near],
  ])
  const [cell, row, thick] = [230, 148, 13]
  const colours = [
    palette.accent,
    palette.sky[1],
    palette.sky[2],
    palette.far,
    mix(palette.accent, palette.near, 0.5),
    mix(palette.light, palette.far, 0.4),
  ]
  for (let y = 12; y < horizon + 180; y += row) {
    // The loop has no step of its own: x moves on by the width of the book just handled, at least
    // 11, and that is what ends it. It starts left of the picture, so the row is already running
    // when it enters the view.
    for (let x = (focus % cell) - cell * 1.5; x < width; ) {
      const [w, h] = [random.between(11, 30), random.between(92, 126)]
      // Lamplight falls off as a bell curve around x = focus and y = horizon - 230. It is 1 there
      // and about 0.37 at 360 to the side. The brightest books take 0.06 of the near colour, the
      // darkest close to 0.66. The brackets after the first minus are required, since JavaScript
      // rejects a bare minus in front of a ** expression.
      const light = Math.exp(-(((x - focus) / 360) ** 2) - ((y - horizon + 230) / 330) ** 2)
      const colour = mix(mix(random.pick(colours), palette.near, 0.66 - light * 0.6), palette.light, light * 0.16)
      if (!random.chance(0.06)) drawing.rect(x, y + row - thick - h, w - 1.5, h, colour)
      x += w
    }
    drawing.rect(0, y + row - thick, width, thick, mix(wood, palette.near, 0.3))
  }
  for (let x = (focus % cell) - cell; x < width + cell; x += cell)
    drawing.rect(x, 0, 15, horizon + 190, mix(wood, palette.near, 0.15))
  drawing.glow(focus, horizon - 130, 520, palette.light, 0.4)
  const floor = horizon + 180
  drawing.rect(
    0,
    floor,
    width,
    height,
    drawing.linear([
      [0, mix(wood, palette.light, 0.2)],
      [1, palette.near],
    ]),
  )
  let rungs = `M${focus + 60} ${floor + 60}L${focus + 150} 0M${focus + 130} ${floor + 60}L${focus + 214} 0`
  // Rung ends are worked out from the two rails: focus + 150 and focus + 214 at y = 0, focus + 60
  // and focus + 130 at floor + 60. If a rail moves, the 150, 214, 90 and 84 used here must change
  // with it.
  for (let y = 40; y < floor + 30; y += 58)
    rungs += `M${Math.round(focus + 150 - (y / (floor + 60)) * 90)} ${y}H${Math.round(focus + 214 - (y / (floor + 60)) * 84)}`
  drawing.line(rungs, mix(palette.accent, palette.near, 0.35), 9)
  figure(
    drawing,
    random.pick(['dress', 'coat', 'standing'] as const),
    focus - 56,
    floor + 64,
    300,
    mix(palette.near, '#000000', 0.3),
  )
}

/** Piano keys in perspective. */
export const piano: Scene = (drawing, look) => {
  const { palette, focus, horizon } = look
  const { width, height } = drawing
  drawing.wall([
    [0, palette.near],
    [0.6, mix(palette.sky[0], palette.near, 0.3)],
    [1, palette.near],
  ])
  drawing.glow(focus, horizon - 210, 600, palette.sky[2], 0.85, 1.3)
  const top = horizon - 120
  // Maps key number k and depth t to a point. A key is 26 wide at the back, where t = 0, and 154
  // at the front, where t = 1 lies 40 below the picture's edge. For k = 2 and t = 0.5 the offset
  // from focus is 2 * (26 + 32) = 116. The as const keeps the result a pair instead of a plain
  // list of numbers.
  const at = (k: number, t: number) => [focus + k * (26 + t * t * 128), top + t * (height - top + 40)] as const
  for (let k = -26; k < 26; k++) {
    const glow = Math.max(0, 1 - Math.abs(k) / 12)
    drawing.polygon(
      [at(k, 0), at(k + 0.94, 0), at(k + 0.94, 1), at(k, 1)],
      drawing.linear([
        [0, mix(palette.sky[2], palette.light, glow)],
        [0.55, mix(palette.light, palette.sky[1], 0.4 - glow * 0.3)],
        [1, mix(palette.sky[0], palette.near, 0.35)],
      ]),
    )
  }
  for (let k = -26; k < 26; k++) {
    // JavaScript's % keeps the sign, so adding 7 and taking it again brings negative k into 0 to
    // 6: -1 becomes 6. Skipping 2 and 6 leaves five black keys to seven white ones, in groups of
    // two and three. The loop is separate from the first so that black keys lie over all the white
    // ones.
    if ([2, 6].includes(((k % 7) + 7) % 7)) continue
    const [from, to] = [k + 0.68, k + 1.28]
    drawing.polygon([at(from, 0), at(to, 0), at(to, 0.62), at(from, 0.62)], mix(palette.near, '#000000', 0.5))
    drawing.polygon(
      [at(from + 0.1, 0.02), at(from + 0.2, 0.02), at(from + 0.2, 0.58), at(from + 0.1, 0.58)],
      palette.light,
      'opacity=".28"',
    )
  }
  drawing.rect(
    0,
    0,
    width,
    top,
    drawing.linear([
      [0, mix(palette.near, '#000000', 0.35)],
      [0.9, mix(palette.near, palette.sky[1], 0.3)],
      [1, palette.accent],
    ]),
  )
  figure(drawing, 'dress', focus, top + 2, 190, palette.near)
  drawing.glow(focus, top - 90, 240, palette.light, 0.35)
}
