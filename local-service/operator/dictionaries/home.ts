import type { Texts } from './Texts'

export const home = {
  'maxiPlayer.buttons.fullScreen': ['Full screen', 'Vollbild'],
  'page.Apps.title': ['Apps and games', 'Apps und Spiele'],
  'page.Apps.downloadApps': ['Your apps', 'Ihre Apps'],
  'page.Apps.downloadGames': ['Your games', 'Ihre Spiele'],
  'page.BottomTabMenu.search': ['Search', 'Suche'],
  'page.Footer.companyInfo': ['© Lumo Television, 1 Lantern Quay, Halden', '© Lumo Television, Laternenkai 1, Halden'],
  'rail.showMore': ['Show all', 'Alle zeigen'],
  'rail.badge.rented': ['Rented', 'Geliehen'],
  'rail.scheduledRecordings.title': ['Still to come', 'Demnächst'],
  'widget.ExitPopup.title': ['Leaving already?', 'Schon Schluss?'],
  'widget.ExitPopup.subTitle': ['We’ll remember where you stopped.', 'Wir merken uns, wo Sie waren.'],
  'widget.ExitPopup.exitButton': ['Leave', 'Beenden'],
  'widget.ExitPopup.backButton': ['Back', 'Zurück'],
  'widget.WelcomePopup.welcomeTitle': ['Welcome', 'Willkommen'],
  'widget.WelcomePopup.welcomesYouExperience': [
    'A minute is enough to show you around.',
    'Eine Minute genügt für einen Rundgang.',
  ],
  'widget.WelcomePopup.watchTutorial': ['Show me around', 'Rundgang'],
  'widget.WelcomePopup.close': ['Not now', 'Jetzt nicht'],
} satisfies Texts
