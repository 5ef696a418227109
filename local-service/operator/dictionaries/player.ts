import type { Texts } from './Texts'

export const player = {
  'player.info': ['Info', 'Info'],
  'player.restart': ['From the beginning', 'Von Anfang an'],
  'player.mosaic': ['Pictures', 'Bilder'],
  'player.ffDisabled': ['This programme can’t be skipped', 'Diese Sendung lässt sich nicht vorspulen'],
  'player.zapperHint': ['Other channels', 'Andere Sender'],
  'player.settings.audio': ['Sound', 'Ton'],
  'player.settings.subtitles': ['Subtitles', 'Untertitel'],
  'player.settings.message.noAudio': ['No other sound', 'Kein anderer Ton'],
  'player.settings.message.noSubtitles': ['No subtitles', 'Keine Untertitel'],
  'player.settings.multiple_languages': ['Several languages', 'Mehrere Sprachen'],
  'player.settings.undetermined_language': ['Unknown language', 'Unbekannte Sprache'],
  'player.settings.not_applicable': ['Without words', 'Ohne Worte'],
  'player.settings.unrecognized_language': ['Language “{code}”', 'Sprache „{code}“'],
  'player.settings.nativeNameMissing': ['Unnamed', 'Ohne Namen'],
} satisfies Texts
