import type { Texts } from './Texts'

export const signIn = {
  'Forms.SignIn.forgotPassword': ['Forgot your password?', 'Passwort vergessen?'],
  'Forms.SignIn.notMember': ['New to Lumo?', 'Neu bei Lumo?'],
  'customer.login.error.401': [
    'The e-mail address or the password isn’t right.',
    'E-Mail-Adresse oder Passwort stimmt nicht.',
  ],
  'customer.login.error.orResetYourPassword': ['Reset your password', 'Passwort zurücksetzen'],
  'page.ForgotPassword.title': ['Forgot your password?', 'Passwort vergessen?'],
  'page.ForgotPassword.description': [
    'Tell us your e-mail address and we’ll send you a link to choose a new one.',
    'Nennen Sie uns Ihre E-Mail-Adresse, und wir schicken Ihnen einen Link für ein neues.',
  ],
  'page.ForgotPassword.emailPlaceholder': ['E-mail address', 'E-Mail-Adresse'],
  'page.ForgotPassword.invalidEmail': [
    'That doesn’t look like an e-mail address.',
    'Das sieht nicht nach einer E-Mail-Adresse aus.',
  ],
  'page.ForgotPassword.sendEmail': ['Send the link', 'Link senden'],
  'page.ForgotPassword.checkYourEmail': ['Check your e-mail', 'Sehen Sie in Ihr Postfach'],
  'page.ForgotPassword.sentTo': ['We’ve sent a link to', 'Wir haben einen Link geschickt an'],
  'page.ForgotPassword.followInstructions': [
    'Open it on your phone or computer and choose a new password.',
    'Öffnen Sie ihn auf Telefon oder Computer und wählen Sie ein neues Passwort.',
  ],
  'page.ForgotPassword.continue': ['Continue', 'Weiter'],
  'page.Login.welcome': ['Welcome home.', 'Willkommen daheim.'],
  'page.Login.description': [
    'Live television, films and series, on every screen at home and on the way.',
    'Fernsehen, Filme und Serien, auf allen Bildschirmen, daheim und unterwegs.',
  ],
  'page.Login.signIn': ['Sign in', 'Anmelden'],
  'page.Login.signUp': ['Create an account', 'Konto anlegen'],
  'page.Login.changeLanguage': ['Language', 'Sprache'],
  'page.Login.emailHeader': ['What’s your e-mail address?', 'Wie lautet Ihre E-Mail-Adresse?'],
  'page.Login.emailDescription': ['The one that you signed up with.', 'Die, mit der Sie sich registriert haben.'],
  'page.Login.emailPlaceholder': ['E-mail address', 'E-Mail-Adresse'],
  'page.Login.passwordText': ['And your password?', 'Und Ihr Passwort?'],
  'page.Login.passwordDescription': [
    'Capitals and small letters make a difference.',
    'Groß- und Kleinschreibung zählt.',
  ],
  'page.Login.passwordPlaceholder': ['Password', 'Passwort'],
  'page.Login.invalidEmail': [
    'That doesn’t look like an e-mail address.',
    'Das sieht nicht nach einer E-Mail-Adresse aus.',
  ],
  'page.Login.invalidPassword': ['The password is missing.', 'Das Passwort fehlt.'],
  'page.Login.errorHeader': ['We couldn’t sign you in', 'Wir konnten Sie nicht anmelden'],
  'page.Login.errorDescription': [
    'The e-mail address or the password isn’t right. Check both, or get a link to choose a new password:',
    'E-Mail-Adresse oder Passwort stimmt nicht. Prüfen Sie beides, oder lassen Sie sich einen Link für ein neues Passwort schicken:',
  ],
  'page.Login.back': ['Back', 'Zurück'],
  'page.Login.next': ['Next', 'Weiter'],
  'page.ServiceSelection.title': ['Which contract?', 'Welcher Vertrag?'],
  'page.ServiceSelection.subtitle': [
    'Your account has several. Choose the one for this device.',
    'Zu Ihrem Konto gehören mehrere. Wählen Sie den für dieses Gerät.',
  ],
  'page.SignUp.title': ['Create an account', 'Konto anlegen'],
  'page.SignUp.instruction': ['Point your phone’s camera here.', 'Halten Sie die Kamera Ihres Telefons hierhin.'],
  'page.SignUp.description': [
    'It takes two minutes. Then come back and sign in.',
    'Es dauert zwei Minuten. Dann kommen Sie zurück und melden sich an.',
  ],
  'page.SignUp.close': ['Close', 'Schließen'],
} satisfies Texts
