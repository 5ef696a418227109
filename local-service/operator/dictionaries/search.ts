import type { Texts } from './Texts'

export const search = {
  'page.Grid.emptyList': [
    'There is nothing to show here right now. Please look again later.',
    'Hier gibt es gerade nichts zu sehen. Bitte schauen Sie später wieder vorbei.',
  ],
  'page.search.clear': ['Clear the search', 'Suche leeren'],
  'page.search.placeholder': ['Films, series, people', 'Filme, Serien, Personen'],
  'page.search.recommendedTitle': ['Often searched', 'Oft gesucht'],
  'page.search.failed': [
    'The search didn’t work. Please try again.',
    'Die Suche hat nicht geklappt. Bitte versuchen Sie es erneut.',
  ],
  'page.search.noResults': ['Nothing found for', 'Nichts gefunden für'],
} satisfies Texts
