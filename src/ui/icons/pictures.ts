/*
 * Holds the drawings of the icons as SVG path data, split by how they are painted: stroked, solid
 * or dimmed. Simple shapes come from the helpers as path text, and outlines that several drawings
 * share, or that are long, are constants. Fragments are joined by plain concatenation, so each one
 * written here starts with an absolute M; a relative start would depend on where the fragment
 * before it ended. Sizes on screen are kept apart from the drawings, so one drawing can serve
 * several sizes.
 */
import { box, circle, dot } from './shapes'

/**
 * All pictures use the same round stroke. The view box (`field`) is 24 by 24 unless another size keeps the stroke in
 * proportion.
 */
export interface Picture {
  /**
   * The displayed size divided by this field gives the scale of the stroke too. An icon of 36 by
   * 48 with a field of 18 by 24 is doubled, so a pen of 1.75 units comes out 3.5 wide. Changing
   * the field therefore changes the line weight as well, and the coordinates must be redrawn to
   * fit. Its proportions should stay close to those of the icon's size.
   */
  field?: [width: number, height: number]
  /**
   * Stroked paths, which may be open, like the two arms of `tick`. The results of `dot` belong
   * here, among the strokes, while `circle` and `box` serve both as outlines and as solid shapes.
   */
  line?: string
  /**
   * The paths written out for this part each end in z. A picture may have this part alone, as
   * `play` does, or combine it with lines.
   */
  solid?: string
  /** Dimmed lines, such as the inactive bars of a signal. */
  faint?: string
}

/**
 * Eight teeth around the centre of a 24 by 24 field. The outline is symmetric: a coordinate such
 * as 2.98 has its counterpart at 24 - 2.98 = 21.02. The points are absolute, so moving or resizing
 * the cog means changing them all, along with the hub that `settings` draws at 12, 12.
 */
const COG =
  'M10.44 5.28L10.79 2.98L13.21 2.98L13.56 5.28L15.65 6.15L17.52 4.77L19.23 6.48L17.85 8.35L18.72 10.44L21.02 10.79L21.02 13.21L18.72 13.56L17.85 15.65L19.23 17.52L17.52 19.23L15.65 17.85L13.56 18.72L13.21 21.02L10.79 21.02L10.44 18.72L8.35 17.85L6.48 19.23L4.77 17.52L6.15 15.65L5.28 13.56L2.98 13.21L2.98 10.79L5.28 10.44L6.15 8.35L4.77 6.48L6.48 4.77L8.35 6.15z'
/**
 * Symmetric about y = 12 and no further right than x = 11.5, which leaves room for the waves of
 * `volumeOn` and the cross of `volumeOff`, both from x = 15 on.
 */
const SPEAKER = 'M3.5 9.5h3.2l4.8-4v13l-4.8-4H3.5z'
/**
 * An open line without wheels. `shoppingCart` adds those as solid circles below it, at y = 19, and
 * its field is only 22.4 high.
 */
const CART = 'M2.5 3.5h2.8l2.4 11.2h10.6l2-8H6.1'
/**
 * Closed, because it serves both as the solid `favorite` and as the stroked `starOutline`. In
 * "6.1.8" the second point starts a new number, so this reads as 6.1 and 0.8.
 */
const STAR = 'M12 3.2l2.7 5.6 6.1.8-4.5 4.3 1.1 6.1-5.4-3-5.4 3 1.1-6.1-4.5-4.3 6.1-.8z'
/**
 * The centre of the three arcs below, which all curve around about 12, 18.5. Moving it alone would
 * put the signal out of true.
 */
const WIFI_DOT = circle(12, 18.5, 0.9)
/**
 * Each arc is centred on x = 12: this one starts at 8.6 and spans 6.8, so it ends at 15.4. The
 * arcs are separate strings because the signal icons differ only in how many of them are dimmed:
 * none in `wifiFull`, all three in `wifiBad`.
 */
const WIFI_NEAR = 'M8.6 15.2a4.8 4.8 0 0 1 6.8 0'
const WIFI_MID = 'M5.5 12a9.2 9.2 0 0 1 13 0'
const WIFI_FAR = 'M2.4 8.9a13.6 13.6 0 0 1 19.2 0'
/**
 * Drawn for a field 26.8 wide, so its axis is x = 13.4, where `error` puts the stroke and the dot
 * of its mark. The two numbers after the first point are an implied line, as SVG allows after an
 * M.
 */
const WARNING = 'M12.1 3.5 2.4 19.4a1.5 1.5 0 0 0 1.3 2.2h19.4a1.5 1.5 0 0 0 1.3-2.2L14.7 3.5a1.5 1.5 0 0 0-2.6 0z'

/**
 * The lids run from x = 2.5 to 21.5 and close before the iris is appended. `eyeOff` adds a stroke
 * from 4.5, 4.5 to 19.5, 19.5, straight through the centre.
 */
const EYE = `M2.5 12c2-4 5.3-6.3 9.5-6.3s7.5 2.3 9.5 6.3c-2 4-5.3 6.3-9.5 6.3S4.5 16 2.5 12z${circle(12, 12, 2.8)}`

/** A key of a remote control. */
const key = (width: number): string => box(1, 1, width - 2, 16, 5)

/**
 * `satisfies` checks each entry but keeps the exact names, so `pictures.mosaicIcon` can be read
 * without a check for undefined. In the remote control hints, the width given to `key` must equal
 * the field's width: `key(31.2)` draws a box 29.2 wide, with one unit free on either side. The
 * same margin makes their height 1 + 16 + 1 = 18.
 */
export const pictures = {
  apps: { line: box(3.5, 3.5, 7, 7) + box(13.5, 3.5, 7, 7) + box(3.5, 13.5, 7, 7) + box(13.5, 13.5, 7, 7) },
  bell: { line: 'M6 10.2a6 6 0 0 1 12 0v4.3l1.8 3.2H4.2L6 14.5zM9.8 20.8a2.6 2.6 0 0 0 4.4 0' },
  broadcast: {
    line: 'M12 12v8.5M8.5 20.5h7M8.2 12.3a5 5 0 0 1 0-6.6M15.8 5.7a5 5 0 0 1 0 6.6M5.2 15a9.4 9.4 0 0 1 0-12M18.8 3a9.4 9.4 0 0 1 0 12',
    solid: circle(12, 9, 1.2),
  },
  check: { line: `${circle(12, 12, 9)}M8 12.3l2.8 2.8L16 9.6` },
  info: { line: `${circle(12, 12, 9)}M12 11.3v5${dot(12, 7.9)}` },
  profile: { line: `${circle(12, 12, 9)}${circle(12, 9.8, 3)}M6.2 18.6a6.7 6.7 0 0 1 11.6 0` },
  restart: { line: 'M4.3 4v5h5M4.7 9a8.3 8.3 0 1 1-1 4' },
  search: { line: `${circle(10.7, 10.7, 6.9)}M15.8 15.8l4.9 4.9` },
  settings: { line: `${circle(12, 12, 3)}${COG}` },
  trash: { line: 'M4 6.5h16M9 6.5v-3h6v3M6 6.5l.9 14h10.2l.9-14M10.2 10.7v5.6M13.8 10.7v5.6' },
  more: { solid: circle(5, 12, 1.1) + circle(12, 12, 1.1) + circle(19, 12, 1.1) },
  close: { line: 'M5.5 5.5l13 13M18.5 5.5l-13 13' },
  tick: { line: 'M4.5 12.7l4.8 4.8L19.5 7' },
  live: {
    line: 'M8.2 15.8a5.4 5.4 0 0 1 0-7.6M15.8 8.2a5.4 5.4 0 0 1 0 7.6M5 19a9.9 9.9 0 0 1 0-14M19 5a9.9 9.9 0 0 1 0 14',
    solid: circle(12, 12, 1.6),
  },
  filledArrowRight: { solid: 'M8 5v14l10-7z' },
  playLive: { line: 'M16.5 8.2a5.4 5.4 0 0 1 0 7.6M19.7 5a9.9 9.9 0 0 1 0 14', solid: 'M3.5 5.5v13L13 12z' },
  checkSettings: { line: 'M20.7 10.2a9 9 0 1 1-5-6.4M8 11.6l3.2 3.2L20.5 5.5' },
  collection: { line: `${box(3, 9.5, 18, 11.5)}M5.5 6.2h13M8 3h8` },
  concurrency: {
    line: `${box(9, 9, 12.5, 8.5)}M12.5 21h5.5M5.8 15H4.5a2 2 0 0 1-2-2V5.5a2 2 0 0 1 2-2H14a2 2 0 0 1 2 2`,
  },
  cart: { line: 'M3 9.5h18l-1.9 10.5H4.9zM7.8 9.5l3-6M16.2 9.5l-3-6M9.5 13.2v3.2M14.5 13.2v3.2' },
  backHint: { line: `${circle(12, 12, 10)}M11 8l-4 4 4 4M7.3 12h9.4` },
  playHint: { line: `${circle(12, 12, 10)}M14.2 9v6M17.4 9v6`, solid: 'M7 9v6l4-3z' },
  volumeOn: { line: 'M15 8.8a4.6 4.6 0 0 1 0 6.4M18 5.8a8.8 8.8 0 0 1 0 12.4', solid: SPEAKER },
  volumeOff: { line: 'M15.5 9.3l5.4 5.4M20.9 9.3l-5.4 5.4', solid: SPEAKER },
  fullScreen: {
    line: 'M3.5 9V5.5a2 2 0 0 1 2-2H9M15 3.5h3.5a2 2 0 0 1 2 2V9M20.5 15v3.5a2 2 0 0 1-2 2H15M9 20.5H5.5a2 2 0 0 1-2-2V15',
  },
  planet: {
    line: `${circle(12, 12, 9)}M3 12h18M12 3c2.6 2.6 3.8 5.6 3.8 9s-1.2 6.4-3.8 9c-2.6-2.6-3.8-5.6-3.8-9S9.4 5.6 12 3z`,
  },
  wifiFull: { solid: WIFI_DOT, line: WIFI_NEAR + WIFI_MID + WIFI_FAR },
  wifiMid: { solid: WIFI_DOT, line: WIFI_NEAR + WIFI_MID, faint: WIFI_FAR },
  wifiLow: { solid: WIFI_DOT, line: WIFI_NEAR, faint: WIFI_MID + WIFI_FAR },
  wifiBad: { solid: WIFI_DOT, faint: WIFI_NEAR + WIFI_MID + WIFI_FAR },
  eye: { line: EYE },
  eyeOff: { line: `${EYE}M4.5 4.5l15 15` },
  favorite: { solid: STAR },
  record: { line: circle(12, 12, 9.5), solid: circle(12, 12, 4.2) },
  arrowLeft: { field: [12, 19.5], line: 'M9 3L3 9.75l6 6.75' },
  arrowRight: { field: [12, 19.5], line: 'M3 3l6 6.75L3 16.5' },
  lock: { field: [18, 24], line: `${box(2, 10.5, 14, 11.5)}M5 10.5V6.2a4 4 0 0 1 8 0v4.3M9 15v2.8` },
  circleLock: { field: [18, 24], line: `${circle(9, 15, 7)}M5.2 8.8V5.8a3.8 3.8 0 0 1 7.6 0v3M9 13.7v2.6` },
  channelsHint: { field: [31.2, 18], line: `${key(31.2)}M8 10.7l3.3-3.4 3.3 3.4M16.6 7.3l3.3 3.4 3.3-3.4` },
  recHint: { field: [31.2, 18], line: key(31.2), solid: circle(15.6, 9, 3) },
  rewindBack: { field: [48, 48], line: 'M24 8A16 16 0 1 1 10.1 16', solid: 'M25 3.5v9L18 8z' },
  fastForward: { field: [48, 48], line: 'M24 8A16 16 0 1 0 37.9 16', solid: 'M23 3.5v9L30 8z' },
  arrowDown: { field: [12, 12], line: 'M2 4l4 4.2L10 4' },
  microphone: {
    field: [17.6, 24],
    line: `${box(5.6, 2, 6.4, 12, 3.2)}M2.3 11a6.5 6.5 0 0 0 13 0M8.8 17.5v4M5.5 21.8h6.6`,
  },
  play: { field: [17, 24], solid: 'M2.8 3v18L15 12z' },
  shoppingCart: { field: [24, 22.4], line: CART, solid: circle(9, 19, 0.9) + circle(16.8, 19, 0.9) },
  subtitles: { field: [29, 24], line: `${box(2, 2.5, 25, 19, 3)}M6.5 12h3.7M14 12h8.5M6.5 16.5h9M19.3 16.5h3.2` },
  futureRecordings: {
    field: [26.7, 24],
    line: `${box(2.5, 4, 21.7, 17.5)}M8 1.7v4.5M18.7 1.7v4.5M2.5 9.7h21.7`,
    solid: circle(13.35, 15.5, 2.2),
  },
  pauseBig: { field: [15.6, 24], solid: box(1.5, 1.5, 3.4, 21, 1) + box(10.7, 1.5, 3.4, 21, 1) },
  keyboardCaps: { field: [25.5, 21], line: 'M12.75 2L4.5 10.3h4.3v5h7.9v-5H21zM8.8 19.3h7.9' },
  shoppingCartRound: {
    line: `${circle(12, 12, 10.5)}M5.7 7h1.7l1.5 7h6.8l1.3-5H7.8${dot(10, 17)}${dot(14.7, 17)}`,
  },
  playBig: { field: [17.5, 24], solid: 'M2.5 2.5v19L15.6 12z' },
  playerSettings: {
    line: `M3 6.5h9.5M18 6.5h3M3 17.5h3M11.5 17.5H21${circle(15.2, 6.5, 2.7)}${circle(8.8, 17.5, 2.7)}`,
  },
  recordSeries: {
    field: [44, 24],
    line: `${circle(12, 12, 9.5)}M24 3.2a12.5 12.5 0 0 1 0 17.6M31.5 3.2a12.5 12.5 0 0 1 0 17.6`,
    solid: circle(12, 12, 4.2),
  },
  epgHint: { field: [26.4, 18], line: `${key(26.4)}M7 6h12.4M7 12h4M15 12h4.4M7 9h7M17.5 9h1.9` },
  android: {
    line: `${box(5, 8.5, 14, 12, 3)}M12 8.5V5.6M2 13v3.2M22 13v3.2M9.8 17h4.4${dot(9.3, 13)}${dot(14.7, 13)}`,
    solid: circle(12, 4, 0.9),
  },
  user: { field: [22, 24], line: `${circle(11, 7, 4.7)}M2 22.2a9 9 0 0 1 18 0z` },
  checkRounded: { field: [16, 16], line: 'M2.5 8.6l3.7 3.7 7.3-8' },
  clock: { line: `${circle(12, 12, 9)}M12 6.8V12l3.5 2.2` },
  hintArrowUp: { field: [24, 15], line: 'M3 11.5l9-8 9 8' },
  circlePlay: { line: circle(12, 12, 9.8), solid: 'M10 8.3v7.4l5.6-3.7z' },
  slowConnection: { line: `M5.1 19a9.8 9.8 0 1 1 13.8 0M12 12.2L7.8 8.6${dot(12, 12.5)}` },
  starOutline: { line: STAR },
  closeCircle: { line: `${circle(12, 12, 9.8)}M8.6 8.6l6.8 6.8M15.4 8.6l-6.8 6.8` },
  googlePlayLogo: {
    field: [21, 24],
    line: `${box(2, 7, 17, 15)}M6.5 7V6a4 4 0 0 1 8 0v1`,
    solid: 'M8.7 11.5v6l4.6-3z',
  },
  googlePlayGamesLogo: {
    field: [21, 24],
    line: `M6.3 6.8h8.4a4.4 4.4 0 0 1 4.3 3.6l.9 5.4a2.2 2.2 0 0 1-4 1.6L14 14.8H7l-1.9 2.6a2.2 2.2 0 0 1-4-1.6L2 10.4a4.4 4.4 0 0 1 4.3-3.6zM7 9.2v3.2M5.4 10.8h3.2${dot(12.7, 11.8)}${dot(14.9, 9.8)}`,
  },
  playerBack: { field: [29, 24], line: 'M11 4L3 12l8 8M3.4 12H26' },
  numbersHint: {
    field: [37.8, 18],
    line: `${key(37.8)}${box(9, 5.2, 4.8, 7.6, 2.4)}M17.4 9h3${circle(26.4, 7.7, 2.4)}M28.8 7.7c0 2.5-1 4.3-3 5.1`,
  },
  mosaicIcon: {
    field: [64, 22],
    solid:
      box(2, 2, 22, 18) + box(29, 2, 14, 6.5) + box(29, 13.5, 14, 6.5) + box(48, 2, 14, 6.5) + box(48, 13.5, 14, 6.5),
  },
  fastforwardHint: {
    field: [39.6, 18],
    line: key(39.6),
    solid: 'M16.5 6v6l-4-3zM12 6v6L8 9zM23.1 6v6l4-3zM27.6 6v6l4-3z',
  },
  infoV2: { solid: circle(12, 12, 9.5) + circle(12, 7.3, 1.95) + box(10.25, 10.4, 3.5, 7.8, 1.7) },
  keyboardBackspace: { field: [41.8, 18], line: 'M10 2.5L3 9l7 6.5M3.4 9h35.4' },
  removePin: { field: [43.6, 18], line: 'M11 1.8h28.6a2 2 0 0 1 2 2v10.4a2 2 0 0 1-2 2H11L2.5 9zM22 6l6 6M28 6l-6 6' },
  error: { field: [26.8, 24], line: `${WARNING}M13.4 9.3v5.2${dot(13.4, 17.9)}` },
  creditCard: { field: [28, 20], line: `${box(1.5, 1.5, 25, 17)}M1.5 7.3h25M6 13.6h5.5` },
  gdpr: { field: [25.4, 24], line: 'M12.7 2l9 3v6.3c0 5.3-3.6 8.9-9 10.9-5.4-2-9-5.6-9-10.9V5zM8.7 11.7l3 3 5.2-5.6' },
  errorBoldOutline: {
    field: [21.5, 19.2],
    line: `M9.7 2.6 1.8 15.6a1.2 1.2 0 0 0 1 1.8h15.9a1.2 1.2 0 0 0 1-1.8L11.8 2.6a1.2 1.2 0 0 0-2.1 0zM10.75 7.4v3.9${dot(10.75, 14.2)}`,
  },
  noInternet: {
    field: [25, 24],
    line: 'M21 11.5a9.3 9.3 0 1 0-9.3 9.3M11.7 2.2C9 4.9 7.8 8 7.8 11.5s1.2 6.6 3.9 9.3M11.7 2.2c2.2 2.2 3.4 4.7 3.8 7.5M2.4 11.5h11M16.4 15.4l6 6M22.4 15.4l-6 6',
  },
  keyboardSpace: { field: [70, 7], line: 'M1.5 1.5v4h67v-4' },
  closeCircleBig: { field: [34, 34], line: `${circle(17, 17, 15.5)}M11.5 11.5l11 11M22.5 11.5l-11 11` },
} satisfies Record<string, Picture>
