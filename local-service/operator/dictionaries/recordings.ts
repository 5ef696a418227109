import type { Texts } from './Texts'

export const recordings = {
  'page.RecordingsList.recordings': ['Recordings', 'Aufnahmen'],
  'page.RecordingsList.scheduledRecordings': ['Still to come', 'Demnächst'],
  'page.RecordingsList.emptyList': [
    'Nothing recorded yet. Press record on any programme and you’ll find it here.',
    'Noch nichts aufgenommen. Drücken Sie bei einer Sendung auf Aufnehmen, dann finden Sie sie hier.',
  ],
  'page.RecordingsList.newEpisode': ['New episode', 'Neue Folge'],
  'page.RecordingsList.episodeRecordedSingle': ['episode', 'Folge'],
  'page.RecordingsList.episodesRecordedDouble': ['episodes', 'Folgen'],
  'page.RecordingsList.episodesRecorded': ['episodes', 'Folgen'],
  'page.RecordingsList.expiresToday': ['Last day', 'Letzter Tag'],
  'page.RecordingsList.expiresTomorrow': ['Until tomorrow', 'Bis morgen'],
  'page.RecordingsList.expiresInCountDays': ['{length} days left', 'Noch {length} Tage'],
  'page.RecordingsList.today': ['Today', 'Heute'],
  'page.RecordingsList.tonight': ['Tonight', 'Heute Abend'],
  'page.RecordingsList.tomorrow': ['Tomorrow', 'Morgen'],
} satisfies Texts
