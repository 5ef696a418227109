import type { Texts } from './Texts'

export const providers = {
  'modal.vesperActivation.withAccount': ['I have a Vesper account', 'Ich habe ein Vesper-Konto'],
  'modal.vesperActivation.nextStep': [
    'Open the application and sign in.',
    'Öffnen Sie die App und melden Sie sich an.',
  ],
  'modal.vesperActivation.openApp': ['Open Vesper', 'Vesper öffnen'],
  'modal.vesperActivation.skipThisStepNextTime': ['Seen this before?', 'Kennen Sie das schon?'],
  'modal.vesperActivation.launchApp': ['Open Vesper', 'Vesper öffnen'],
  'modal.vesperActivation.skipScreenNextTime': ['and skip this page next time', 'und diese Seite künftig überspringen'],
  'modal.vesperActivation.withoutAccount': ['I don’t have one yet', 'Ich habe noch keines'],
  'modal.vesperActivation.scanQR': ['Point your phone’s camera here', 'Halten Sie die Kamera Ihres Telefons hierhin'],
  'modal.vesperActivation.goDirectlyTo': ['or open', 'oder öffnen Sie'],
  'modal.vesperActivation.enterFollowingCode': ['and enter this code', 'und geben Sie diesen Code ein'],
  'modal.vesperActivation.inCaseOfAnyProblem': ['Stuck? Call', 'Kommen Sie nicht weiter? Rufen Sie an:'],
  'modal.vesperActivation.doYouHaveAccount': ['Do you have a Vesper account?', 'Haben Sie ein Vesper-Konto?'],
  'modal.vesperActivation.openToStartWatching': [
    'Open the application to start watching.',
    'Öffnen Sie die App, um zu schauen.',
  ],
  'modal.vesperActivation.goToApp': ['Open Vesper', 'Vesper öffnen'],
  'modal.vesperActivation.dontShowAgain': ['Don’t show this again', 'Nicht mehr zeigen'],
  'modal.vesperActivation.dontHaveAccount': ['Don’t have one yet?', 'Noch keines?'],
  'modal.vesperActivation.clickHere': ['Create it here', 'Hier anlegen'],
  'modal.providerEntitlements.vesper.title': ['Vesper is part of your plan', 'Vesper gehört zu Ihrem Tarif'],
  'modal.providerEntitlements.vesper.pairDevice': ['Activate it at', 'Aktivieren Sie es unter'],
  'modal.providerEntitlements.vesper.scanQR': [
    'Point your phone’s camera here to activate it',
    'Halten Sie zum Aktivieren die Kamera Ihres Telefons hierhin',
  ],
  'modal.providerEntitlements.vesper.goDirectlyTo': ['or open', 'oder öffnen Sie'],
  'modal.providerEntitlements.vesper.enterCode': ['and enter this code', 'und geben Sie diesen Code ein'],
  'modal.providerEntitlements.vesper.howDoAccess': ['How do I get Vesper?', 'Wie bekomme ich Vesper?'],
  'modal.providerEntitlements.vesper.notEntitledUser': [
    'It comes with Lumo Complete. Change your plan and it’s yours the same evening.',
    'Es ist in Lumo Complete enthalten. Wechseln Sie den Tarif, und es gehört noch am selben Abend Ihnen.',
  ],
} satisfies Texts
