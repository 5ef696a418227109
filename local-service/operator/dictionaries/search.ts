import type { Texts } from './Texts'

export const search = {
  'page.search.placeholder': ['Films, series, people', 'Filme, Serien, Personen'],
  'page.search.recommendedTitle': ['Often searched', 'Oft gesucht'],
  'page.search.noResults': ['Nothing found for', 'Nichts gefunden für'],
} satisfies Texts
