import type { Texts } from './Texts'

export const errors = {
  'page.Error.errorCode': ['Error code', 'Fehlercode'],
  'page.Error.tryAgain': ['Try again', 'Erneut versuchen'],
  'page.Error.goOffline': ['Continue offline', 'Offline weiter'],
  'page.Error.actionCanNotBeCompleted': [
    'That didn’t work. Please try again.',
    'Das hat nicht geklappt. Bitte versuchen Sie es erneut.',
  ],
  'page.Error.pageNotAvailable': ['This page isn’t available right now.', 'Diese Seite ist gerade nicht verfügbar.'],
  'page.Error.noConnectionTitle': ['No connection', 'Keine Verbindung'],
  'page.Error.noConnectionDescription': [
    'Check your internet connection and try again.',
    'Prüfen Sie Ihre Internetverbindung und versuchen Sie es erneut.',
  ],
  'page.Error.Critical.title': ['Something went wrong', 'Etwas ist schiefgegangen'],
  'page.Error.Critical.description': [
    'It’s not you, it’s us. Try again in a moment.',
    'Es liegt an uns. Versuchen Sie es gleich noch einmal.',
  ],
  'page.Error.CriticalOffline.title': ['We can’t reach Lumo', 'Lumo ist nicht erreichbar'],
  'page.Error.CriticalOffline.description': [
    'Check your internet connection and try again.',
    'Prüfen Sie Ihre Internetverbindung und versuchen Sie es erneut.',
  ],
  'page.Error.Player.generic.title': ['This can’t be played right now', 'Das lässt sich gerade nicht abspielen'],
  'page.Error.Player.generic.description': [
    'Try again, or choose something else for the moment.',
    'Versuchen Sie es erneut, oder wählen Sie vorerst etwas anderes.',
  ],
  'page.Error.Player.notInPlan.title': ['This isn’t part of your plan', 'Das gehört nicht zu Ihrem Tarif'],
  'page.Error.Player.notInPlan.description': [
    'Buy it on lumo.example, then try again.',
    'Kaufen Sie es auf lumo.example und versuchen Sie es dann erneut.',
  ],
  'page.Error.Player.rentalOver.title': ['Your rental is over', 'Ihre Leihfrist ist abgelaufen'],
  'page.Error.Player.rentalOver.description': [
    'Rent it again to go on watching.',
    'Leihen Sie den Titel erneut, um weiterzuschauen.',
  ],
  'page.Error.Player.noConnection.title': ['No connection', 'Keine Verbindung'],
  'page.Error.Player.noConnection.description': [
    'Check your internet connection to go on watching.',
    'Prüfen Sie Ihre Internetverbindung, um weiterzuschauen.',
  ],
  'page.Error.Player.slowConnection.title': [
    'Your connection is slow. The picture may be less sharp for a while.',
    'Ihre Verbindung ist langsam. Das Bild kann eine Weile unschärfer sein.',
  ],
  'page.Error.Player.concurrency.title': ['Too many screens at once', 'Zu viele Bildschirme auf einmal'],
  'page.Error.Player.concurrency.message': [
    'Stop playing on another device to watch here.',
    'Beenden Sie die Wiedergabe auf einem anderen Gerät, um hier zu schauen.',
  ],
  'page.Error.Player.concurrency.limitMessage': [
    'Screens at the same time in your plan: {limit}',
    'Gleichzeitige Bildschirme in Ihrem Tarif: {limit}',
  ],
  'page.Error.Player.concurrency.currentlyStreamingMessage': ['playing now:', 'gerade aktiv:'],
  'page.Error.Player.concurrency.button': ['Manage devices', 'Geräte verwalten'],
  'page.MigrationError.title': ['Your account hasn’t moved yet', 'Ihr Konto ist noch nicht umgezogen'],
  'page.MigrationError.subTitle': [
    'Until it has, you can watch as before in Lumo Classic.',
    'Bis dahin schauen Sie wie gewohnt in Lumo Classic.',
  ],
  'page.MigrationError.versionError': ['Other version', 'Andere Version'],
  'page.MigrationError.legacyAppButton': ['Open Lumo Classic', 'Lumo Classic öffnen'],
  'page.MigrationError.settingsButton': ['Settings of this box', 'Einstellungen dieser Box'],
  'page.MigrationError.logoutButton': ['Sign out', 'Abmelden'],
  'vordallError.somethingWrong': ['Something went wrong.', 'Etwas ist schiefgegangen.'],
} satisfies Texts
