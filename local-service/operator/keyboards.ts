interface Layout {
  rows: string[]
  /** Common endings of e-mail addresses; the second key is the widest. */
  domains: string[]
  /** A letter and its variants. */
  accents: string[]
  /** Those that the language itself writes, in the same form. */
  ownLetters: string[]
}

const LAYOUTS: Record<string, Layout> = {
  English: {
    rows: ['1234567890', 'qwertyuiop', 'asdfghjkl⌫', '⇧zxcvbnm.@'],
    domains: ['.com', '@lumo.example', '.net'],
    accents: ['aàáâä', 'cç', 'eéèêë', 'iíîï', 'nñ', 'oóôö', 'uúûü'],
    ownLetters: [],
  },
  German: {
    rows: ['1234567890', 'qwertzuiop', 'asdfghjkl⌫', '⇧yxcvbnm.@'],
    domains: ['.de', '@lumo.example', '.com'],
    accents: ['aäàáâ', 'cç', 'eéèê', 'iíî', 'oöóô', 'sß', 'uüúû'],
    ownLetters: ['aä', 'oö', 'uü', 'sß'],
  },
}

const layoutOf = (language: string) => (Object.hasOwn(LAYOUTS, language) ? LAYOUTS[language] : undefined)

const SPECIAL_ROWS = ['!?&%$€£#*+', '-_=/\\|~^°§', '()[]{}<>\'"', ':;,.@´`¿¡⌫']

const COMMANDS: Record<string, object> = {
  '⌫': { text: 'backspace', icon: 'keyboardBackspace' },
  '⇧': { text: 'caps', icon: 'keyboardCaps' },
}

const variantsOf = (letter: string, groups: string[]) => [
  ...(groups.find(group => group.startsWith(letter))?.slice(1) ?? ''),
]

/** The layout for forms. A long press on a letter offers its variants. */
const toFormRow = (row: string, layout?: Layout) =>
  [...row].map(letter => {
    const diacritics = layout ? variantsOf(letter, layout.accents) : []
    return COMMANDS[letter] ?? { text: letter, ...(diacritics.length && { diacritics }) }
  })

export const formKeyboard = (language: string) => {
  if (language === 'Special') return SPECIAL_ROWS.map(row => toFormRow(row))
  const layout = layoutOf(language)
  return layout && { keys: layout.rows.map(row => toFormRow(row, layout)), topDomains: layout.domains }
}

const SEARCH_ROWS = ['abcdef', 'ghijkl', 'mnopqr', 'stuvwx', 'yz1234', '567890']

const letterKey = (letter: string, variants: string[] = []) => ({
  lower: [letter, ...variants],
  upper: [letter, ...variants].map(text => text.toUpperCase()),
  width: 1,
})

const wideKey = (label: string) => ({ lower: [label], upper: [label], width: 3 })

/** The layout beside the search results: narrow, in alphabetical order. */
export const searchKeyboard = (language: string) => {
  const layout = layoutOf(language)
  if (!layout && language !== 'Special') return undefined
  const rows = layout ? SEARCH_ROWS : ['!?&%$€', '#*+-_=', '/\\()[]', ":;,.@'"]
  const keys = [
    ...rows.map(row => [...row].map(letter => letterKey(letter, layout && variantsOf(letter, layout.ownLetters)))),
    [wideKey('image_space'), wideKey('image_delete')],
  ]
  return { search: keys, login: keys, password: keys }
}
