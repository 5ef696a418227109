/**
 * The texts that this application asks for beyond those that each operator has, in English and German. An operator can
 * replace them by their keys; until then viewers of all other languages read the English ones.
 */
export const ownTexts = {
  'common.close': ['Close', 'Schließen'],
  'page.ProgramDetails.stop': ['Stop recording', 'Aufnahme stoppen'],
  'page.ProgramDetails.stop.episode': ['Stop recording episode', 'Aufnahme der Folge stoppen'],
  'page.ProgramDetails.delete': ['Delete recording', 'Aufnahme löschen'],
  'page.ProgramDetails.delete.episode': ['Delete episode', 'Folge löschen'],
  'page.ProgramDetails.deleteRecording.title': ['Delete this recording?', 'Diese Aufnahme löschen?'],
  'page.ProgramDetails.deleteRecording.body': [
    '“{title}” can’t be brought back.',
    '„{title}“ lässt sich nicht zurückholen.',
  ],
  'page.ProgramDetails.deleteRecording.delete': ['Delete', 'Löschen'],
  'page.ProgramDetails.deleteRecording.keep': ['Keep it', 'Behalten'],
  'page.ProgramDetails.stopRecording.title': ['Stop this recording?', 'Diese Aufnahme stoppen?'],
  'page.ProgramDetails.stopRecording.body': [
    'What has been recorded of “{title}” so far will be deleted.',
    'Was von „{title}“ schon aufgenommen ist, wird gelöscht.',
  ],
  'page.ProgramDetails.stopRecording.stop': ['Stop and delete', 'Stoppen und löschen'],
  'page.ProgramDetails.stopRecording.keep': ['Keep recording', 'Weiter aufnehmen'],
  'page.ProgramDetails.stopSeries.title': ['Stop recording this series?', 'Diese Serie nicht mehr aufnehmen?'],
  'page.ProgramDetails.stopSeries.body': [
    'No new episodes of “{title}” will be recorded. Those you have stay.',
    'Neue Folgen von „{title}“ werden nicht mehr aufgenommen. Vorhandene bleiben.',
  ],
  'page.ProgramDetails.stopSeries.bodyRunning': [
    'The episode of “{title}” that is being recorded right now will be deleted. Finished ones stay.',
    'Die Folge von „{title}“, die gerade aufgenommen wird, wird gelöscht. Fertige bleiben.',
  ],
  'page.ProgramDetails.stopSeries.stop': ['Don’t record', 'Nicht aufnehmen'],
  'page.ProgramDetails.secondOrder.title': ['Rent it again?', 'Noch einmal leihen?'],
  'page.ProgramDetails.secondOrder.body': [
    'Your payment hasn’t been confirmed yet. If it still arrives, you pay twice.',
    'Ihre Zahlung ist noch nicht bestätigt. Kommt sie doch noch an, zahlen Sie doppelt.',
  ],
  'page.ProgramDetails.secondOrder.rent': ['Rent again', 'Erneut leihen'],
  'page.ProgramDetails.secondOrder.wait': ['Keep waiting', 'Weiter warten'],
  'page.ProgramDetails.notRecordable': [
    'This programme can’t be recorded.',
    'Diese Sendung lässt sich nicht aufnehmen.',
  ],
  'page.ProgramDetails.removeErrorMessage': [
    'The recording couldn’t be changed. Please try again.',
    'Die Aufnahme ließ sich nicht ändern. Bitte versuchen Sie es noch einmal.',
  ],
  'page.ProgramDetails.recorderFullMessage': [
    'There’s no room for this recording. Delete others, then try again.',
    'Für diese Aufnahme fehlt der Platz. Löschen Sie andere, dann klappt es.',
  ],
  'page.Splash.waitingForNetwork': ['Waiting for a network connection…', 'Warten auf eine Netzwerkverbindung …'],
  'page.Error.Crash.description': [
    'Something went wrong. The application will start again by itself.',
    'Etwas ist schiefgegangen. Die Anwendung startet gleich von selbst neu.',
  ],
  'page.Error.Crash.startAgain': ['Start again', 'Neu starten'],
  'page.Error.Update.title': ['Time for an update', 'Zeit für ein Update'],
  'page.Error.Update.description': [
    'This version no longer works. Install the new one to go on watching.',
    'Diese Version funktioniert nicht mehr. Installieren Sie die neue, um weiterzuschauen.',
  ],
  'page.Error.Update.findIt': [
    'This version no longer works. Install the new one from your device’s app store.',
    'Diese Version funktioniert nicht mehr. Installieren Sie die neue aus dem App-Store Ihres Geräts.',
  ],
  'page.Error.Update.open': ['Update', 'Aktualisieren'],
  'page.Epg.noChannels': ['There are no channels to show.', 'Es sind keine Sender verfügbar.'],
  'maxiPlayer.buttons.soundOn': ['Turn the sound on', 'Ton einschalten'],
  'maxiPlayer.buttons.soundOff': ['Turn the sound off', 'Ton ausschalten'],
  'page.Home.title': ['Home page', 'Startseite'],
  'page.Base.empty': ['There is nothing to show here right now.', 'Hier gibt es gerade nichts zu sehen.'],
  'player.paused': ['Paused', 'Angehalten'],
  'player.play': ['Play', 'Abspielen'],
  'player.pause': ['Pause', 'Anhalten'],
  'player.skipBack': ['{seconds} seconds back', '{seconds} Sekunden zurück'],
  'player.skipForward': ['{seconds} seconds forward', '{seconds} Sekunden vor'],
  'player.settings.none': ['None', 'Keine'],
  'customer.purchase.error.999001': [
    'You’ve been signed out. Sign in and try again.',
    'Sie wurden abgemeldet. Melden Sie sich an und versuchen Sie es erneut.',
  ],
  'page.RecordingsList.loadFailed': [
    'Your recordings could not be loaded.',
    'Ihre Aufnahmen konnten nicht geladen werden.',
  ],
  'page.Grid.emptyList': [
    'There is nothing to show here right now. Please look again later.',
    'Hier gibt es gerade nichts zu sehen. Bitte schauen Sie später wieder vorbei.',
  ],
  'page.search.clear': ['Clear the search', 'Suche leeren'],
  'page.search.failed': [
    'The search didn’t work. Please try again.',
    'Die Suche hat nicht geklappt. Bitte versuchen Sie es erneut.',
  ],
  'page.Settings.title': ['Profile', 'Profil'],
  'page.Settings.loadFailed': ['This couldn’t be loaded.', 'Das konnte nicht geladen werden.'],
  'page.Login.showPassword': ['Show password', 'Passwort zeigen'],
  'page.Login.hidePassword': ['Hide password', 'Verbergen'],
  'page.Login.deviceRefused': [
    'This device couldn’t be added to your account.',
    'Dieses Gerät konnte Ihrem Konto nicht hinzugefügt werden.',
  ],
} satisfies Record<string, [english: string, german: string]>
