/*
 * Holds the tutorial's cards in both languages and draws each one on a canvas of 1600 × 900 units,
 * with a symbol on the left and the text on the right. `makeShots` turns every card into one still
 * per language and names the shot after the card's position in `TUTORIAL_CARDS`.
 */
import { Drawing } from '../../pictures/Drawing'
import { write } from '../../pictures/lettering'

/**
 * Text is not wrapped: each entry of `lines` is drawn as one line and has to fit the space on the
 * right.
 */
interface CardText {
  title: string
  lines: string[]
}

interface Card {
  english: CardText
  german: CardText
  /**
   * Used for the glow, the symbol and the card's marker at the bottom.
   */
  colour: string
  /** Draws around the origin, within 230 units. */
  drawSymbol(drawing: Drawing, colour: string): void
}

const WHITE = '#ffffff'
const NIGHT = '#0b0d1a'

/**
 * The thick stroke with round joins, white like the fill, rounds the triangle's corners.
 */
const drawPlay: Card['drawSymbol'] = (drawing, colour) => {
  drawing.circle(0, 0, 190, colour)
  drawing.path('M-50 -85L95 0L-50 85Z', WHITE, `stroke="${WHITE}" stroke-width="24" stroke-linejoin="round"`)
}

const drawArrowKeys: Card['drawSymbol'] = (drawing, colour) => {
  drawing.circle(0, 0, 220, WHITE, 'opacity=".12"')
  drawing.circle(0, 0, 92, colour)
  write(drawing, 'OK', 0, 22, { face: 'interBold', size: 62, fill: NIGHT, align: 'middle' })
  // One arrowhead above the centre, turned about the origin in quarter circles.
  for (const angle of [0, 90, 180, 270])
    drawing.line('M-28 -142L0 -170L28 -142', WHITE, 14, `transform="rotate(${angle})"`)
}

const drawGuide: Card['drawSymbol'] = (drawing, colour) => {
  // Widths of the blocks in each row. With gaps of 10, every row adds up to 450, for example 90 +
  // 220 + 120 + 20, and so reaches from -225 to 225. A change to one width needs another to make
  // up for it.
  const rows = [
    [150, 290],
    [90, 220, 120],
    [260, 180],
    [120, 130, 180],
  ]
  for (const [row, widths] of rows.entries()) {
    let x = -225
    for (const [column, width] of widths.entries()) {
      const isFocused = row === 1 && column === 1
      drawing.rect(
        x,
        row * 90 - 175,
        width,
        80,
        isFocused ? colour : WHITE,
        `rx="12" opacity="${isFocused ? 1 : 0.14}"`,
      )
      x += width + 10
    }
  }
}

/**
 * The arc runs clockwise almost all the way round and leaves a gap on the left. The arrowhead sits
 * where the arc begins, so it points backwards in time. The last line is the clock's hands.
 */
const drawStartOver: Card['drawSymbol'] = (drawing, colour) => {
  drawing.line('M-156 -90A180 180 0 1 1 -174 47', colour, 30)
  drawing.line('M-172 -185L-160 -84L-60 -98', colour, 30)
  drawing.line('M0 -85V0L66 44', WHITE, 26)
}

const drawRecord: Card['drawSymbol'] = (drawing, colour) => {
  drawing.circle(0, 0, 180, 'none', `stroke="${WHITE}" stroke-width="22"`)
  drawing.circle(0, 0, 115, colour)
}

/**
 * The order is the order of play. Since shots are named by position, moving, adding or changing a
 * card means making the media again.
 */
export const TUTORIAL_CARDS: Card[] = [
  {
    english: { title: 'Welcome to Lumo', lines: ['Live television, films and series.', 'Here is how it works.'] },
    german: { title: 'Willkommen', lines: ['Fernsehen, Filme und Serien.', 'So funktioniert es.'] },
    colour: '#ff5a3c',
    drawSymbol: drawPlay,
  },
  {
    english: { title: 'Find your way', lines: ['The arrows move, OK chooses,', 'and Back takes you back.'] },
    german: { title: 'Ganz einfach', lines: ['Die Pfeile bewegen, OK wählt aus,', 'und Zurück führt zurück.'] },
    colour: '#4cc9f0',
    drawSymbol: drawArrowKeys,
  },
  {
    english: { title: 'See what’s on', lines: ['The guide has every channel,', 'a week back and a week ahead.'] },
    german: { title: 'Was läuft?', lines: ['Alle Sender im Programm,', 'eine Woche vor und zurück.'] },
    colour: '#a78bfa',
    drawSymbol: drawGuide,
  },
  {
    english: { title: 'Never be late', lines: ['Start a programme over,', 'or catch up when it suits you.'] },
    german: { title: 'Nie zu spät', lines: ['Starten Sie eine Sendung von vorn,', 'oder holen Sie sie später nach.'] },
    colour: '#3ddc97',
    drawSymbol: drawStartOver,
  },
  {
    english: { title: 'Keep the best', lines: ['Record one programme', 'or the whole series. Enjoy!'] },
    german: { title: 'Für später', lines: ['Nehmen Sie eine Sendung auf', 'oder die ganze Serie. Viel Spaß!'] },
    colour: '#ff4d6d',
    drawSymbol: drawRecord,
  },
]

export const drawTutorialCard = (card: Card, isGerman: boolean): Drawing => {
  const { title, lines } = isGerman ? card.german : card.english
  const drawing = new Drawing(1600)
  drawing.rect(0, 0, 1600, 900, NIGHT)
  drawing.glow(420, 450, 760, card.colour, 0.3)
  // Moves the symbol's origin to (400, 450). Its 230 units then end at 630, clear of the text,
  // which begins at 730.
  drawing.group('transform="translate(400 450)"', () => card.drawSymbol(drawing, card.colour))
  write(drawing, title, 730, 400, { face: 'interBold', size: 80, fill: WHITE })
  // Lines sit at 484 and 542. A third would come to 600, right above the markers at 612.
  for (const [index, line] of lines.entries())
    write(drawing, line, 732, 484 + index * 58, { face: 'inter', size: 42, fill: '#c3c8dc' })
  // One marker for each card, with the current one in colour. It is found by identity, so `card`
  // must come from `TUTORIAL_CARDS` itself.
  for (const [index, other] of TUTORIAL_CARDS.entries())
    drawing.rect(732 + index * 56, 612, 44, 8, other === card ? card.colour : '#343a52', 'rx="4"')
  return drawing
}
