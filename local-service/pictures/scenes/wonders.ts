/*
 * Paints whole pictures of space, a foreign world, the sea, orbits and northern lights, each
 * through one function that takes a drawing and a look. Each function works from back to front,
 * with a backdrop first and then light, shapes and foreground, so moving a call changes what
 * covers what. Positions hang on the look's focus and horizon, colours on its palette. Random
 * values come from the look's one generator, so an extra draw in the middle shifts the values that
 * later steps get.
 */
import { mix } from '../colour'
import type { Look, Scene } from '../Drawing'
import { figure } from '../figures'
import { fractal, mist, noise, orb, peaks, silhouette, sky, stars } from '../terrain'

/**
 * Backdrop shared by space and orbits. The star limit lies below the canvas at 1.4 times its
 * height, so roughly a fifth of the stars fall outside, and those at the bottom edge still have an
 * opacity of 0.9 - 0.75 / 1.4, about 0.36.
 */
const starField = (drawing: Parameters<Scene>[0], look: Look) => {
  const { palette, random } = look
  const { width, height } = drawing
  drawing.rect(
    0,
    0,
    width,
    height,
    drawing.linear(
      [
        [0, mix(palette.near, '#000000', 0.4)],
        [1, mix(palette.sky[0], palette.near, 0.5)],
      ],
      [0, 0, 1, 1],
    ),
  )
  for (let i = 0; i < 4; i++)
    drawing.glow(
      random() * width,
      random() * height,
      random.between(300, 560),
      i % 2 ? palette.sky[1] : palette.far,
      0.32,
      1.7,
    )
  stars(drawing, look, 230, height * 1.4)
}

/** A planet with its lit edge, rings and a small craft. */
export const space: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  starField(drawing, look)
  const [x, y, r] = [focus + random.between(40, 150), horizon - random.between(110, 190), random.between(190, 270)]
  const tilt = random.between(-26, -12)
  // An arc from the left end to the right end runs over the top with sweep 1 and underneath with
  // sweep 0, so the back half is the upper one. At r = 200 the outermost ring reaches 384 to each
  // side and 92 up or down.
  const ring = (half: 'back' | 'front') => {
    const sweep = half === 'back' ? 1 : 0
    for (const [size, width, opacity] of [
      [1.92, 26, 0.5],
      [1.68, 12, 0.75],
      [1.52, 20, 0.35],
    ] as const)
      drawing.line(
        `M${-r * size} 0A${r * size} ${r * size * 0.24} 0 0 ${sweep} ${r * size} 0`,
        mix(palette.light, palette.accent, 0.3),
        width,
        `opacity="${opacity}"`,
      )
  }
  const ringed = random.chance(0.6)
  drawing.glow(x - r * 0.3, y - r * 0.3, r * 1.9, palette.sky[2], 0.5)
  drawing.group(`transform="translate(${Math.round(x)} ${Math.round(y)}) rotate(${tilt.toFixed(1)})"`, () => {
    if (ringed) ring('back')
    // The bands reach 1.25r to each side and are shifted by up to 60, so they need cutting to the
    // disc.
    const clip = drawing.clip(`<circle r="${Math.round(r)}"/>`)
    drawing.group(`clip-path="${clip}"`, () => {
      drawing.circle(
        0,
        0,
        r,
        drawing.linear([
          [0, palette.sky[2]],
          [0.5, palette.sky[1]],
          [1, palette.far],
        ]),
      )
      const wave = noise(random, 70)
      for (let i = 0; i < 13; i++) {
        const band = -r + (i / 13) * r * 2
        drawing.ellipse(
          wave(i * 50) * 60,
          band,
          r * 1.25,
          random.between(4, 18),
          i % 2 ? palette.light : palette.near,
          `opacity="${random.between(0.08, 0.3).toFixed(2)}"`,
        )
      }
      // The shadow is centred to the lower right. The disc's opposite edge is about 1.54r from
      // that centre, beyond the shadow's radius of 1.32r, so a lit crescent remains at the upper
      // left.
      drawing.circle(
        r * 0.42,
        r * 0.34,
        r * 1.32,
        drawing.radial([
          [0.55, palette.near, 0.96],
          [0.84, palette.near, 0.66],
          [1, palette.near, 0],
        ]),
      )
    })
    // Must follow the clipped group, or the disc would cover the near half of the rings.
    if (ringed) ring('front')
  })
  drawing.circle(
    x - r * 1.9,
    y - r * 0.9,
    r * 0.13,
    drawing.linear(
      [
        [0, palette.light],
        [0.6, palette.far],
        [1, palette.near],
      ],
      [0, 0, 1, 1],
    ),
  )
  const [cx, cy] = [focus - 230, horizon + 130]
  drawing.line(
    `M${Math.round(cx - 420)} ${Math.round(cy + 150)}L${Math.round(cx)} ${Math.round(cy)}`,
    palette.accent,
    3,
    'opacity=".65"',
  )
  drawing.glow(cx, cy, 60, palette.accent, 0.9)
  drawing.path(`M${Math.round(cx + 34)} ${Math.round(cy - 13)}l-46 4l-12 14l22 1Z`, palette.light)
}

/** The ground of another world, with a shelter and two moons. */
export const planet: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  sky(drawing, look)
  stars(drawing, look, 120, horizon)
  const big = random.between(150, 240)
  // Mirrors the focus across the middle of the canvas: with a width of 1600 and a focus of 1000
  // the big moon stands at 640, away from the shelter.
  const [mx, my] = [width - focus + 40, horizon - 230]
  drawing.glow(mx, my, big * 2, palette.light, 0.3)
  drawing.circle(
    mx,
    my,
    big,
    drawing.linear(
      [
        [0, mix(palette.light, palette.sky[2], 0.4)],
        [0.6, mix(palette.sky[1], palette.sky[2], 0.4)],
        [1, palette.sky[2], 0.1],
      ],
      [0.1, 0, 0.8, 1],
    ),
  )
  for (let i = 0; i < 7; i++)
    drawing.circle(
      mx + random.between(-0.6, 0.5) * big,
      my + random.between(-0.6, 0.4) * big,
      random.between(8, 30),
      palette.sky[1],
      'opacity=".3"',
    )
  orb(drawing, focus - 120, horizon - 360, 26, palette.light, 0.5)
  for (let i = 0; i < 4; i++) {
    const shape = fractal(random, 210 + i * 40, 5, 0.55)
    const depth = i / 3
    const colour = mix(palette.far, palette.near, depth * 0.75)
    const base = horizon + 16 + i * 62
    // Clamping gives the hills flat tops and flat valleys. On the farthest ridge a shape of 0.6
    // gives 156, cut to 120, and a negative shape gives 0. The limit falls to 30 on the nearest
    // ridge.
    const line = (x: number) => base - Math.max(0, Math.min(120 - i * 30, shape(x) * (260 - i * 50)))
    drawing.path(
      silhouette(drawing, line, 8),
      drawing.linear([
        [0, mix(colour, palette.light, 0.3 * (1 - depth))],
        [0.6, colour],
      ]),
    )
    mist(drawing, base + 44, 120, palette.sky[2], 0.4 - depth * 0.2)
  }
  const ground = horizon + 190
  for (const [dx, r] of [
    [0, 74],
    [104, 48],
    [-92, 40],
  ] as const) {
    const x = focus + dx
    drawing.path(
      `M${x - r} ${ground}a${r} ${r} 0 0 1 ${r * 2} 0Z`,
      drawing.linear(
        [
          [0, palette.light],
          [0.5, mix(palette.far, palette.light, 0.3)],
          [1, palette.near],
        ],
        [0, 0, 1, 0.6],
      ),
    )
    drawing.rect(x - r * 0.5, ground - r * 0.42, r, r * 0.14, palette.accent)
  }
  drawing.glow(focus, ground - 30, 200, palette.accent, 0.5)
  const floor = fractal(random, 420, 4)
  // The squared term bends the ground down away from the focus, by 6 units at a distance of 600.
  // Painted after the domes, the ground covers their flat feet where it rises above them.
  drawing.path(
    silhouette(drawing, x => ground - 4 + floor(x) * 12 + (x - focus) ** 2 / 60000),
    drawing.linear([
      [0, mix(palette.near, palette.far, 0.4)],
      [0.5, palette.near],
    ]),
  )
  figure(drawing, 'standing', focus - 236, height - 120, 170, mix(palette.near, '#000000', 0.3))
}

/** A whale and a diver in sunbeams. */
export const underwater: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  drawing.wall([
    [0, palette.sky[2]],
    [0.22, mix(palette.sky[1], palette.sky[2], 0.4)],
    [0.6, palette.sky[0]],
    [1, palette.near],
  ])
  drawing.glow(focus, -30, 620, palette.light, 0.95, 1.4)
  for (let i = 0; i < 9; i++) {
    const from = focus + (i - 4) * 62
    const to = focus + (i - 4) * 210
    const wide = random.between(20, 90)
    drawing.polygon(
      [
        [from - 12, -10],
        [from + 16, -10],
        [to + wide, height * 0.9],
        [to - wide, height * 0.9],
      ],
      drawing.linear([
        [0, palette.light, 0.34],
        [1, palette.light, 0],
      ]),
    )
  }
  const size = random.between(1.5, 2.1)
  const flip = random.pick([-1, 1])
  // The rotation is applied before the mirroring scale, so the head, at positive x, points upwards
  // whichever way the whale faces.
  drawing.group(
    `transform="translate(${Math.round(focus)} ${Math.round(horizon - 130)}) scale(${(flip * size).toFixed(2)} ${size.toFixed(2)}) rotate(-9)"`,
    () => {
      const body = drawing.linear([
        [0, mix(palette.sky[0], palette.far, 0.5)],
        [0.55, palette.near],
        [1, mix(palette.far, palette.light, 0.25)],
      ])
      drawing.path(
        'M168-4Q150-46 86-50Q10-54-60-26Q-116-4-158-14Q-170-44-204-52Q-186-22-190-8Q-208 8-212 34Q-178 26-158 4Q-110 26-50 32Q20 44 90 34Q158 26 168-4Z',
        body,
      )
      drawing.path('M40 28Q30 74-18 98Q-12 52 0 30Z', palette.near)
      drawing.line('M166 0Q130 20 90 14M150 14Q110 28 60 26M130 22Q90 34 40 31', palette.light, 1.4, 'opacity=".3"')
      drawing.circle(122, -2, 3, palette.light)
    },
  )
  const [dx, dy] = [focus - flip * 300, horizon + 100]
  figure(drawing, 'dancer', dx, dy, 74, palette.near, flip > 0)
  for (let i = 0; i < 44; i++)
    drawing.circle(
      dx + random.between(-20, 20) + (i % 3) * 9,
      dy - 70 - random() * 420,
      random.between(1.2, 5),
      palette.light,
      'opacity=".45"',
    )
  for (let layer = 0; layer < 3; layer++) {
    const bed = fractal(random, 230, 4)
    const colour = mix(palette.sky[0], palette.near, 0.5 + layer * 0.25)
    const base = height - 150 + layer * 54
    // The last term raises the bed away from the focus, by 50 units at a distance of 500, which
    // leaves a hollow in the middle.
    drawing.path(
      silhouette(drawing, x => base + bed(x) * 42 - Math.abs(x - focus) * 0.1),
      colour,
    )
    let weed = ''
    for (let x = random.between(0, 60); x < width; x += random.between(30, 130)) {
      if (Math.abs(x - focus) < 190) continue
      const [tall, lean] = [random.between(80, 270), random.between(-40, 40)]
      // Each blade goes up to its tip and back down to a point 14 right of its start. With a lean
      // of 20 and a tall of 200 the two steps are 8, -280 and 6, 280, so a change to one curve
      // needs its counterpart in the other.
      weed += `M${Math.round(x - 7)} ${height}q${Math.round(lean)} ${Math.round(-tall * 0.6)} ${Math.round(lean * 0.4)} ${Math.round(-tall - 80)}q${Math.round(lean * 0.5 + 22)} ${Math.round(tall * 0.6)} ${Math.round(14 - lean * 0.4)} ${Math.round(tall + 80)}Z`
    }
    drawing.path(weed, colour)
  }
}

/** Orbits and nodes around a bright centre, for abstract subjects. */
export const orbits: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  starField(drawing, look)
  const [x, y] = [focus, horizon - 90]
  drawing.glow(x, y, 520, palette.sky[2], 0.6)
  const tilt = random.between(-30, 30)
  for (let i = 0; i < 13; i++) {
    const [r, flat] = [60 + i * 44 + i * i * 2, random.between(0.3, 0.44)]
    const angle = random.between(0, 6.28)
    drawing.group(
      `transform="translate(${Math.round(x)} ${Math.round(y)}) rotate(${(tilt + i * 6).toFixed(0)})"`,
      () => {
        drawing.add(
          `<ellipse rx="${Math.round(r)}" ry="${Math.round(r * flat)}" fill="none" stroke="${mix(palette.light, palette.far, i / 13)}" stroke-width="${i % 4 ? 1.5 : 4}" opacity="${(0.85 - i * 0.05).toFixed(2)}"/>`,
        )
        const size = random.between(4, 19)
        const colour = i % 3 ? palette.light : palette.accent
        // The node is placed on the ellipse before the group's rotation, so it stays on its orbit
        // whatever the tilt.
        drawing.glow(Math.cos(angle) * r, Math.sin(angle) * r * flat, size * 4, colour, 0.5)
        drawing.circle(
          Math.cos(angle) * r,
          Math.sin(angle) * r * flat,
          size,
          drawing.linear(
            [
              [0, colour],
              [1, mix(colour, palette.near, 0.7)],
            ],
            [0, 0, 1, 1],
          ),
        )
      },
    )
  }
  // Comes last, because the innermost orbit reaches only 18 to 26 up and down and would otherwise
  // cross this disc of radius 40.
  drawing.circle(x, y, 40, palette.light)
}

/** Northern lights over mountains. */
export const aurora: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width } = drawing
  drawing.wall([
    [0, mix(palette.near, palette.sky[0], 0.5)],
    [0.6, palette.sky[0]],
    [1, palette.near],
  ])
  stars(drawing, look, 200, horizon * 1.1)
  for (let i = 0; i < 4; i++) {
    const curve = noise(random, 270)
    const drift = noise(random, 120)
    const colour = [palette.sky[2], palette.accent, palette.sky[1], palette.light][i] as string
    const fade = drawing.linear([
      [0, colour, 0],
      [0.75, colour, 0.5],
      [1, colour, 0.05],
    ])
    // Strips are 16.5 wide at a step of 15, so neighbours overlap and no gap shows between them.
    for (let x = -30; x < width + 30; x += 15) {
      const foot = horizon - 130 - i * 46 + curve(x) * 88
      // Since drift stays between -1 and 1, the height is at least 40 and never negative.
      const tall = 170 + drift(x) * 130 + i * 34
      // Sampling drift at 2.3 times x lets the brightness vary apart from the height, between 0.45
      // and 0.95.
      drawing.rect(x, foot - tall, 16.5, tall, fade, `opacity="${(0.45 + 0.5 * Math.abs(drift(x * 2.3))).toFixed(2)}"`)
    }
  }
  for (let i = 0; i < 3; i++) {
    const range = peaks(random, 420 - i * 80, 6)
    const colour = mix(palette.far, palette.near, 0.45 + i * 0.27)
    drawing.path(
      silhouette(drawing, x => horizon + 50 + i * 90 - range(x) * (76 - i * 16)),
      drawing.linear([
        [0, mix(colour, palette.sky[2], 0.3 - i * 0.1)],
        [0.5, colour],
      ]),
    )
  }
  figure(drawing, 'coat', focus, drawing.height - 92, 120, mix(palette.near, '#000000', 0.4))
  drawing.glow(focus + 15, drawing.height - 140, 90, palette.accent, 0.8)
  // A constant line gives flat ground. Painted last, it cuts off the glow at its edge and merges
  // with the figure, which has the same colour.
  drawing.path(
    silhouette(drawing, () => drawing.height - 94),
    mix(palette.near, '#000000', 0.4),
  )
}
