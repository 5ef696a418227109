const WEIGHTS = { light: 300, regular: 400, semiBold: 600, bold: 700, extraBold: 800 }

/** One variable font file per alphabet. index.html preloads the Latin one. */
const ALPHABETS = {
  latin:
    'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
  'latin-ext':
    'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+0304,U+0308,U+0329,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C4,U+2113,U+2C60-2C7F,U+A720-A7FF',
  cyrillic: 'U+0301,U+0400-045F,U+0490-0491,U+04B0-04B1,U+2116',
  greek: 'U+0370-0377,U+037A-037F,U+0384-038A,U+038C,U+038E-03A1,U+03A3-03FF',
}

/** The dot between the values of an info line. The typeface lacks it, and so do browsers without Japanese fonts. */
const SEPARATOR_DOT = { url: 'url(/fonts/separator-dot.otf)', unicodeRange: 'U+30FB' }

const loadFonts = async (): Promise<void> => {
  const latin: Promise<unknown>[] = []
  const dots: FontFace[] = []
  for (const [family, weight] of Object.entries(WEIGHTS)) {
    const { url, unicodeRange } = SEPARATOR_DOT
    const dot = new FontFace(family, url, { weight: String(weight), unicodeRange })
    document.fonts.add(dot)
    dots.push(dot)
    for (const [alphabet, unicodeRange] of Object.entries(ALPHABETS)) {
      const face = new FontFace(family, `url(/fonts/inter-${alphabet}.woff2)`, { weight: String(weight), unicodeRange })
      document.fonts.add(face)
      if (alphabet === 'latin') latin.push(face.load())
    }
  }
  await Promise.allSettled(latin)
  // Before a text needs it: the browser never asks again for a font that it couldn't load during a network cut.
  void Promise.allSettled(dots.map(dot => dot.load()))
}

/** Resolves when the fonts have loaded or failed to load. */
export const fontsLoaded = loadFonts()
