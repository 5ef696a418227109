import { seededRandom } from '../catalogue/random'
import { mix } from './colour'
import { Drawing } from './Drawing'
import { type PALETTES, paletteOf } from './palettes'

const SKIN = ['#f3cfb3', '#e8b48f', '#d29a72', '#b47a52', '#8a5636', '#5f3a26']
const DARK_HAIR = ['#1b1512', '#2d1d14', '#a8a29c', '#17110f']
const HAIR = ['#1b1512', '#2d1d14', '#54341f', '#8a5a30', '#c99a55', '#a8a29c', '#e8e2d8', '#7a2e1c']

/** Hair behind the head and in front of it, around a face at 450,400 that is 230 wide. */
const STYLES: readonly (readonly [string, string])[] = [
  ['', 'M328 392Q312 218 452 208Q596 214 574 394Q560 330 528 304Q452 326 372 300Q340 330 328 392Z'],
  [
    'M310 420Q288 200 450 196Q614 200 592 420Q612 590 574 640L326 640Q290 590 310 420Z',
    'M330 400Q322 232 450 226Q580 232 570 400Q556 312 486 276Q420 330 350 340Q338 360 330 400Z',
  ],
  [
    'M388 226a66 62 0 1 1 124 0Z',
    'M328 400Q316 220 450 214Q586 220 572 400Q564 322 512 290Q450 276 388 290Q338 322 328 400Z',
  ],
  [
    'M296 380Q270 190 450 178Q632 190 604 380Q620 470 572 500L328 500Q280 470 296 380Z',
    'M328 396Q310 250 380 262Q400 214 452 244Q512 212 530 264Q592 254 572 396Q556 322 528 312Q450 300 372 312Q344 322 328 396Z',
  ],
  ['', 'M332 350Q330 236 450 230Q572 236 568 350Q560 296 530 280Q450 262 370 280Q342 296 332 350Z'],
  [
    'M316 430Q286 210 450 200Q616 210 586 430L600 560Q560 600 548 500L352 500Q340 600 300 560Z',
    'M328 420Q320 226 452 222Q584 228 572 420L548 344Q450 352 352 344Z',
  ],
  ['', 'M326 384Q300 238 420 214Q560 178 590 290Q592 342 570 388Q556 330 524 300Q420 330 362 292Q338 326 326 384Z'],
]

/** A head and shoulders in flat shapes; the name decides the face. */
export const drawPortrait = (name: string, ratio: number): Drawing => {
  const random = seededRandom(`${name}-face`)
  const drawing = new Drawing(900 * ratio)
  const light = random.pick([
    'dawn',
    'gold',
    'teal',
    'fog',
    'rose',
    'ochre',
    'violet',
    'moss',
    'ice',
    'dusk',
  ] as const satisfies readonly (keyof typeof PALETTES)[])
  const palette = paletteOf(light, random.between(-10, 10))
  const tone = random.whole(0, SKIN.length - 1)
  const skin = mix(SKIN[tone] as string, palette.sky[2], 0.2)
  const shadow = mix(mix(skin, '#4a1f1c', 0.38), palette.near, 0.14)
  const hair = mix(random.pick(tone > 3 ? DARK_HAIR : HAIR), palette.near, 0.2)
  const cloth = random.pick([palette.accent, palette.near, mix(palette.far, palette.near, 0.5), palette.light])
  const [back, front] = random.pick(STYLES)
  drawing.rect(
    0,
    0,
    drawing.width,
    900,
    drawing.linear(
      [
        [0, palette.sky[1]],
        [1, palette.sky[2]],
      ],
      [0, 0, 1, 1],
    ),
  )
  drawing.glow(drawing.width * 0.72, 240, 560, palette.light, 0.6)
  drawing.group(`transform="translate(${(drawing.width / 2 - 450 * 1.42).toFixed(0)} -136) scale(1.42)"`, () => {
    if (back) drawing.path(back, mix(hair, '#000000', 0.25))
    drawing.path(
      'M120 900Q130 690 330 650Q450 700 570 650Q770 690 780 900Z',
      drawing.linear([
        [0, mix(cloth, palette.light, 0.12)],
        [1, mix(cloth, palette.near, 0.35)],
      ]),
    )
    drawing.path('M388 520H512V640Q512 700 450 706Q388 700 388 640Z', shadow)
    drawing.path('M330 652Q388 640 388 622Q450 720 512 622Q512 640 570 652Q520 770 450 780Q380 770 330 652Z', skin)
    drawing.ellipse(330, 412, 22, 34, shadow)
    drawing.ellipse(570, 412, 22, 34, skin)
    drawing.path(
      'M334 380Q334 250 450 246Q566 250 566 380Q566 500 520 556Q486 592 450 592T380 556Q334 500 334 380Z',
      skin,
    )
    drawing.path(
      'M334 380Q334 250 450 246Q396 300 400 400Q404 520 450 592Q414 592 380 556Q334 500 334 380Z',
      shadow,
      'opacity=".45"',
    )
    const ink = mix(hair, '#1a1210', 0.6)
    drawing.line('M372 374Q394 360 416 370M484 370Q506 360 528 374', mix(hair, ink, 0.4), 9)
    drawing.path('M378 404Q396 390 414 404Q396 414 378 404ZM486 404Q504 390 522 404Q504 414 486 404Z', ink)
    drawing.line('M452 400Q462 446 452 466Q444 474 434 470', shadow, 6)
    drawing.line(
      random.pick(['M414 520Q450 544 488 516', 'M418 524Q450 534 484 524', 'M410 514Q450 552 490 514']),
      mix(shadow, '#8e2f2f', 0.45),
      9,
    )
    if (random.chance(0.2))
      drawing.add(
        `<g fill="none" stroke="${palette.near}" stroke-width="7"><circle cx="396" cy="404" r="34"/><circle cx="504" cy="404" r="34"/><path d="M430 400q20-10 40 0"/></g>`,
      )
    if (!back && random.chance(0.4))
      drawing.path(
        'M344 450Q360 470 400 494Q450 478 500 494Q540 470 556 450Q554 540 510 580Q450 630 390 580Q346 540 344 450ZM408 518Q450 558 492 518Q450 506 408 518Z',
        mix(hair, skin, 0.12),
        'fill-rule="evenodd"',
      )
    drawing.path(
      front,
      drawing.linear([
        [0, mix(hair, palette.light, 0.22)],
        [1, hair],
      ]),
    )
  })
  return drawing
}
