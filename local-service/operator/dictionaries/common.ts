import type { Texts } from './Texts'

export const common = {
  'common.back': ['Back', 'Zurück'],
  'common.restart': ['Restart', 'Neu starten'],
  'keyboard.ABC': ['ABC', 'ABC'],
  'Time.now': ['Now', 'Jetzt'],
  'Time.earlier': ['Earlier', 'Vorhin'],
  'Time.later': ['Later', 'Später'],
  'Time.yesterday': ['Yesterday', 'Gestern'],
  'Time.tomorrow': ['Tomorrow', 'Morgen'],
} satisfies Texts
