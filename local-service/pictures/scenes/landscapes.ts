import { mix } from '../colour'
import type { Drawing, Look, Scene } from '../Drawing'
import { conifer, figure, house } from '../figures'
import { birds, clouds, fractal, mist, noise, orb, peaks, silhouette, sky, stars } from '../terrain'

const isDark = ({ palette }: Look) => Number.parseInt(palette.sky[2].slice(1, 3), 16) < 0xb0

const treeLine = (drawing: Drawing, { random }: Look, ground: (x: number) => number, size: number, fill: string) => {
  let d = ''
  for (let x = -20; x < drawing.width + 20; x += size * random.between(0.16, 0.42)) {
    d += conifer(x, ground(x) + 12, size * random.between(0.6, 1.25), random.between(-2, 2))
  }
  drawing.path(d, fill)
}

/** Layered mountain ranges, lit from one side. */
export const mountains: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  sky(drawing, look)
  if (isDark(look)) stars(drawing, look, 90, horizon)
  orb(
    drawing,
    focus + random.between(-60, 60),
    horizon - random.between(190, 270),
    random.between(34, 74),
    palette.light,
    0.75,
  )
  clouds(drawing, look, 4, horizon * 0.3, horizon * 0.8)
  const layers = 5
  for (let i = 0; i < layers; i++) {
    const depth = i / (layers - 1)
    const shape = peaks(random, 560 - i * 60, 6)
    const lift = [130, 110, 84, 70, 64][i] as number
    const base = horizon - 96 + i * 92
    const line = (x: number) => base - shape(x) * lift
    const colour = mix(palette.far, palette.near, depth ** 0.8)
    drawing.path(
      silhouette(drawing, line, 9),
      drawing.linear([
        [0, mix(colour, palette.light, 0.16 * (1 - depth))],
        [0.5, colour],
      ]),
    )
    if (i < 3) litSlopes(drawing, line, mix(colour, palette.light, 0.5 - depth * 0.35), 200 - i * 30)
    if (i < layers - 1) mist(drawing, base + 100, 130, palette.sky[2], 0.42 - depth * 0.28)
    if (i === 3) treeLine(drawing, look, line, 58, mix(colour, palette.near, 0.55))
  }
  const hill = fractal(random, 700, 2)
  const ground = (x: number) => drawing.height - 88 + hill(x) * 34
  treeLine(drawing, look, x => ground(x) + 26, 130, palette.near)
  drawing.path(silhouette(drawing, ground), palette.near)
}

/** The sunny side of each summit, down to a torn edge. */
const litSlopes = (drawing: Drawing, line: (x: number) => number, colour: string, depth: number) => {
  let d = ''
  for (let x = 0; x < drawing.width; x += 9) {
    const y = line(x)
    if (!(line(x - 9) >= y && line(x + 9) > y && line(x - 45) > y + 12 && line(x + 45) > y + 12)) continue
    d += `M${x} ${Math.round(y)}`
    let reach = 0
    while (reach < depth && line(x + reach + 9) >= line(x + reach)) {
      reach += 9
      d += `L${x + reach} ${Math.round(line(x + reach))}`
    }
    const foot = line(x + reach)
    for (let step = 3; step > 0; step--) {
      const share = step / 4
      d += `L${Math.round(x + reach * share * 0.72)} ${Math.round(y + (foot - y) * share + (step % 2 ? 30 : 4))}`
    }
    d += 'Z'
  }
  if (d) drawing.path(d, colour, 'opacity=".55"')
}

const seaSurface = (drawing: Drawing, { palette, random, focus, horizon }: Look, calm = 1) => {
  const { width, height } = drawing
  drawing.wall(
    [
      [0, mix(palette.sky[2], palette.far, 0.35)],
      [0.16, mix(palette.sky[1], palette.far, 0.4)],
      [0.6, mix(palette.sky[0], palette.near, 0.35)],
      [1, palette.near],
    ],
    horizon,
  )
  for (let i = 0; i < 90; i++) {
    const depth = random() ** 1.7
    const y = horizon + 5 + depth * (height - horizon)
    const spread = 24 + depth * 190
    const x = focus + (random() + random() - 1) * spread
    const length = (10 + depth * 74) * random.between(0.5, 1.4)
    const thick = 1 + depth * 4.6 * calm
    drawing.ellipse(x, y, length, thick, palette.light, `opacity="${(0.75 - depth * 0.5).toFixed(2)}"`)
  }
  for (let i = 0; i < 34; i++) {
    const depth = random()
    const y = horizon + 10 + depth * (height - horizon)
    drawing.ellipse(random() * width, y, 30 + depth * 150, 1 + depth * 3, palette.near, 'opacity=".2"')
  }
}

/** Open water under a low sun, with a boat. */
export const sea: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  sky(drawing, look, horizon)
  if (isDark(look)) stars(drawing, look, 110, horizon * 0.8)
  clouds(drawing, look, 7, horizon * 0.25, horizon * 0.92)
  orb(drawing, focus, horizon - random.between(10, 110), random.between(46, 92), palette.light, 0.8)
  const coast = fractal(random, 420, 4)
  const isles = (x: number) => horizon + 2 - Math.max(0, coast(x) * 44 + Math.abs(x - focus) * 0.05 - 18)
  drawing.path(silhouette(drawing, isles), mix(palette.far, palette.sky[1], 0.4))
  seaSurface(drawing, look)
  const size = random.between(0.9, 1.6)
  boat(drawing, focus + random.pick([-1, 1]) * random.between(90, 190), horizon + 76 * size, size, palette.near)
  birds(drawing, look, 5, focus - 180, horizon - 230)
}

const boat = (drawing: Drawing, x: number, y: number, size: number, fill: string) => {
  drawing.group(
    `transform="translate(${Math.round(x)} ${Math.round(y)}) scale(${size.toFixed(2)})" fill="${fill}"`,
    () => {
      drawing.add('<path d="M-62-10Q0 2 66-16L48 8Q0 14-48 8Z"/><path d="M0-150L4-150L4-10L0-10Z"/>')
      drawing.add(
        '<path d="M8-146Q62-70 58-22L8-18Z" opacity=".92"/><path d="M-4-130Q-30-60-46-22L-4-18Z" opacity=".8"/>',
      )
      drawing.add('<ellipse cx="0" cy="16" rx="66" ry="5" opacity=".35"/>')
    },
  )
}

/** A lighthouse on a headland. */
export const lighthouse: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  sky(drawing, look, horizon)
  stars(drawing, look, isDark(look) ? 120 : 0, horizon * 0.8)
  clouds(drawing, look, 6, horizon * 0.35, horizon * 0.9)
  seaSurface(drawing, { ...look, focus: width - focus })
  const side = focus > width / 2 ? 1 : -1
  const shape = fractal(random, 200, 4, 0.5)
  const cliff = (x: number) => {
    const from = (x - focus) * side + 150
    const rise = from <= 0 ? 0 : Math.min(1, from / 110) ** 0.55
    return height + 40 - rise * (height - horizon + 120 + shape(x) * 16)
  }
  const [x, foot] = [focus, cliff(focus) + 12]
  const top = foot - 250
  const beam = drawing.linear(
    [
      [0, palette.light, 0.75],
      [1, palette.light, 0],
    ],
    side > 0 ? [1, 0, 0, 0] : [0, 0, 1, 0],
  )
  drawing.polygon(
    [
      [x, top + 14],
      [x - side * width * 0.9, top - 130],
      [x - side * width * 0.9, top + 90],
    ],
    beam,
  )
  drawing.path(
    silhouette(drawing, cliff, 8),
    drawing.linear([
      [0, mix(palette.near, palette.far, 0.42)],
      [0.5, palette.near],
    ]),
  )
  const wall = drawing.linear(
    [
      [0, mix(palette.light, palette.far, 0.15)],
      [1, mix(palette.near, palette.far, 0.4)],
    ],
    side > 0 ? [0, 0, 1, 0] : [1, 0, 0, 0],
  )
  drawing.polygon(
    [
      [x - 20, top + 40],
      [x + 20, top + 40],
      [x + 32, foot],
      [x - 32, foot],
    ],
    wall,
  )
  drawing.polygon(
    [
      [x - 24, top + 108],
      [x + 24, top + 108],
      [x + 28, top + 168],
      [x - 28, top + 168],
    ],
    palette.accent,
    'opacity=".85"',
  )
  drawing.rect(x - 28, top + 32, 56, 8, palette.near)
  drawing.rect(x - 15, top, 30, 32, palette.light)
  drawing.path(`M${x - 20} ${top}L${x} ${top - 26}L${x + 20} ${top}Z`, palette.near)
  drawing.glow(x, top + 15, 190, palette.light, 0.9)
  house(drawing, x + side * 96, cliff(x + side * 96) + 8, 62, palette.near, palette.accent)
}

/** Trunks in the mist with light falling between them. */
export const forest: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { width, height } = drawing
  drawing.wall([
    [0, palette.sky[0]],
    [0.35, palette.sky[1]],
    [0.75, palette.sky[2]],
    [1, palette.sky[1]],
  ])
  drawing.glow(focus, horizon * 0.62, 620, palette.light, 0.95)
  const layers = 5
  for (let layer = 0; layer < layers; layer++) {
    const depth = layer / (layers - 1)
    const colour = mix(palette.far, palette.near, depth ** 0.75)
    const thick = 7 + depth ** 2 * 74
    let trunks = ''
    const gap = 34 + depth * 230
    for (let x = random.between(-gap, 0); x < width + gap; x += gap * random.between(0.6, 1.5)) {
      if (Math.abs(x - focus) < 70 + depth * 190) continue
      const [lean, half] = [random.between(-14, 14), (thick / 2) * random.between(0.7, 1.25)]
      trunks += `M${Math.round(x - half)} ${height}Q${Math.round(x - half * 0.8 + lean)} ${height * 0.5} ${Math.round(x - half * 0.6 + lean)} -10L${Math.round(x + half * 0.6 + lean)} -10Q${Math.round(x + half * 0.8 + lean)} ${height * 0.5} ${Math.round(x + half * 1.5)} ${height}Z`
      for (let b = 0; b < 3 && depth > 0.2; b++) {
        const [y, way] = [random.between(20, height * 0.5), random.pick([-1, 1])]
        const reach = way * random.between(40, 130) * (0.5 + depth)
        trunks += `M${Math.round(x + lean)} ${Math.round(y)}q${Math.round(reach * 0.5)} -10 ${Math.round(reach)} ${Math.round(-44 * depth - 20)}q${Math.round(-reach * 0.4)} 30 ${Math.round(-reach)} ${Math.round(54 * depth + 30)}Z`
      }
    }
    drawing.path(trunks, colour)
    const hill = fractal(random, 460, 3)
    const floor = horizon + 96 + layer * 58
    drawing.path(
      silhouette(drawing, x => floor + hill(x) * 14 + Math.abs(x - focus) * -0.05 * depth),
      colour,
    )
    if (layer < layers - 1) mist(drawing, floor + 10, 210, palette.light, 0.3 - depth * 0.16)
    if (layer === 2)
      figure(drawing, random.pick(['coat', 'standing', 'walking'] as const), focus, floor + 22, 96, palette.near)
  }
  for (let i = 0; i < 6; i++) {
    const [x, spread] = [focus + (i - 2.5) * 130, random.between(22, 74)]
    const ray = drawing.linear([
      [0, palette.light, 0.3],
      [1, palette.light, 0],
    ])
    drawing.polygon(
      [
        [focus + (i - 2.5) * 26 - 8, -20],
        [focus + (i - 2.5) * 26 + 16, -20],
        [x + spread * 2, height * 0.86],
        [x - spread, height * 0.86],
      ],
      ray,
    )
  }
}

/** Dunes with one lit and one shaded side. */
export const desert: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  sky(drawing, look)
  orb(drawing, focus, horizon - random.between(90, 200), random.between(70, 130), palette.light, 0.7)
  const mesa = fractal(random, 320, 4)
  drawing.path(
    silhouette(drawing, x => horizon - 8 - Math.max(0, Math.min(64, mesa(x) * 210))),
    mix(palette.far, palette.sky[1], 0.45),
  )
  mist(drawing, horizon + 10, 120, palette.sky[2], 0.7)
  for (let i = 0; i < 4; i++) {
    const depth = i / 3
    const base = horizon + 6 + i * 84 + depth * 24
    const crest = random.between(0.25, 0.75) * drawing.width
    const [rise, wide, wave] = [58 + i * 26, 420 + i * 90, noise(random, 300)]
    const line = (x: number) => base + 70 - rise * Math.exp(-(((x - crest) / wide) ** 2)) * 1.5 + wave(x) * 14
    const sunny = mix(mix(palette.sky[2], palette.far, 0.3 + depth * 0.5), palette.near, depth * 0.3)
    drawing.path(
      silhouette(drawing, line),
      drawing.linear([
        [0, sunny],
        [1, mix(sunny, palette.near, 0.45)],
      ]),
    )
    const peak = line(crest)
    const shade = drawing.linear([
      [0, mix(sunny, palette.near, 0.62)],
      [1, mix(sunny, palette.near, 0.3), 0],
    ])
    let d = `M${Math.round(crest)} ${Math.round(peak)}`
    for (let x = crest; x < drawing.width + 20; x += 24) d += `L${Math.round(x)} ${Math.round(line(x))}`
    d += `L${Math.round(drawing.width + 20)} ${Math.round(peak + 420)}Q${Math.round(crest + 220)} ${Math.round(peak + 250)} ${Math.round(crest - 70)} ${Math.round(peak + 300)}Q${Math.round(crest + 90)} ${Math.round(peak + 120)} ${Math.round(crest)} ${Math.round(peak)}Z`
    drawing.path(d, shade)
    if (i === 1) {
      for (let n = 0; n < 4; n++) {
        const x = focus - 70 + n * 44
        figure(drawing, n === 1 ? 'coat' : 'walking', x, line(x) + 2, 50, palette.near, true)
      }
    }
  }
}

/** A road that runs to the horizon. */
export const road: Scene = (drawing, look) => {
  const { palette, random, focus, horizon } = look
  const { height } = drawing
  sky(drawing, look)
  if (isDark(look)) stars(drawing, look, 80, horizon * 0.8)
  clouds(drawing, look, 8, horizon * 0.2, horizon * 0.85)
  orb(drawing, focus, horizon - 34, 54, palette.light, 0.9)
  const range = peaks(random, 300, 5)
  drawing.path(
    silhouette(drawing, x => horizon - Math.abs(x - focus) * 0.1 - 14 - range(x) * 26),
    mix(palette.far, palette.near, 0.25),
  )
  const ground = mix(palette.far, palette.near, 0.55)
  drawing.wall(
    [
      [0, mix(ground, palette.light, 0.35)],
      [0.25, ground],
      [1, palette.near],
    ],
    horizon,
  )
  const bottom = [focus - 420, focus + 380] as const
  drawing.polygon(
    [
      [focus - 5, horizon],
      [focus + 5, horizon],
      [bottom[1], height],
      [bottom[0], height],
    ],
    drawing.linear([
      [0, palette.light],
      [0.15, mix(palette.far, palette.near, 0.5)],
      [1, mix(palette.near, palette.far, 0.14)],
    ]),
  )
  for (let i = 0; i < 9; i++) {
    const [from, to] = [(i / 9) ** 2.4, ((i + 0.5) / 9) ** 2.4]
    const at = (t: number) => horizon + t * (height - horizon)
    const centre = (t: number) => focus + t * -20
    drawing.polygon(
      [
        [centre(from) - 1 - from * 9, at(from)],
        [centre(from) + 1 + from * 9, at(from)],
        [centre(to) + 1 + to * 9, at(to)],
        [centre(to) - 1 - to * 9, at(to)],
      ],
      palette.light,
      'opacity=".8"',
    )
  }
  for (let i = 7; i > 0; i--) {
    const near = 1 / i ** 1.35
    const [x, foot, tall] = [focus + 30 + near * 560, horizon + near * 210, 30 + near * 560]
    drawing.rect(x, foot - tall, 2 + near * 11, tall, palette.near)
    drawing.rect(x - near * 50, foot - tall + near * 34, 4 + near * 110, 1 + near * 7, palette.near)
  }
  mist(drawing, horizon + 6, 110, palette.light, 0.45)
}
