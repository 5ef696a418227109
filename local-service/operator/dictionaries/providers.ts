import type { Texts } from './Texts'

export const providers = {
  'modal.hboActivation.withAccount': ['I have a Vesper account', 'Ich habe ein Vesper-Konto'],
  'modal.hboActivation.nextStep': ['Open the application and sign in.', 'Öffnen Sie die App und melden Sie sich an.'],
  'modal.hboActivation.openApp': ['Open Vesper', 'Vesper öffnen'],
  'modal.hboActivation.skipThisStepNextTime': ['Seen this before?', 'Kennen Sie das schon?'],
  'modal.hboActivation.launchApp': ['Open Vesper', 'Vesper öffnen'],
  'modal.hboActivation.skipScreenNextTime': ['and skip this page next time', 'und diese Seite künftig überspringen'],
  'modal.hboActivation.withoutAccount': ['I’m new to Vesper', 'Ich bin neu bei Vesper'],
  'modal.hboActivation.scanQR': ['Point your phone’s camera here', 'Halten Sie die Kamera Ihres Telefons hierhin'],
  'modal.hboActivation.goDirectlyTo': ['or open', 'oder öffnen Sie'],
  'modal.hboActivation.enterFollowingCode': ['and enter this code', 'und geben Sie diesen Code ein'],
  'modal.hboActivation.inCaseOfAnyProblem': ['Stuck? Call', 'Kommen Sie nicht weiter? Rufen Sie an:'],
  'modal.hboActivation.doYouHaveAccount': ['Do you have a Vesper account?', 'Haben Sie ein Vesper-Konto?'],
  'modal.hboActivation.openToStartWatching': [
    'Open the application to start watching.',
    'Öffnen Sie die App, um zu schauen.',
  ],
  'modal.hboActivation.goToApp': ['Open Vesper', 'Vesper öffnen'],
  'modal.hboActivation.dontShowAgain': ['Don’t show this again', 'Nicht mehr zeigen'],
  'modal.hboActivation.dontHaveAccount': ['Don’t have one yet?', 'Noch keines?'],
  'modal.hboActivation.clickHere': ['Create it here', 'Hier anlegen'],
  'modal.providerEntitlements.hbo.title': ['Vesper is part of your plan', 'Vesper gehört zu Ihrem Tarif'],
  'modal.providerEntitlements.hbo.pairDevice': ['Activate it at', 'Aktivieren Sie es unter'],
  'modal.providerEntitlements.hbo.scanQR': [
    'Point your phone’s camera here to activate it',
    'Halten Sie zum Aktivieren die Kamera Ihres Telefons hierhin',
  ],
  'modal.providerEntitlements.hbo.goDirectlyTo': ['or open', 'oder öffnen Sie'],
  'modal.providerEntitlements.hbo.enterCode': ['and enter this code', 'und geben Sie diesen Code ein'],
  'modal.providerEntitlements.hbo.howDoAccess': ['How do I get Vesper?', 'Wie bekomme ich Vesper?'],
  'modal.providerEntitlements.hbo.notEntitledUser': [
    'It comes with Lumo Complete. Change your plan and it’s yours the same evening.',
    'Es ist in Lumo Complete enthalten. Wechseln Sie den Tarif, und es gehört noch am selben Abend Ihnen.',
  ],
} satisfies Texts
