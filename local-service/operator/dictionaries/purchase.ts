import type { Texts } from './Texts'

export const purchase = {
  'customer.purchase.error.3000': [
    'This offer is no longer available. You haven’t been charged.',
    'Dieses Angebot gibt es nicht mehr. Es wurde nichts abgebucht.',
  ],
  'customer.purchase.error.6014': [
    'Your bank declined the payment. You haven’t been charged.',
    'Ihre Bank hat die Zahlung abgelehnt. Es wurde nichts abgebucht.',
  ],
  'customer.purchase.error.500016': [
    'Your session had expired, so you haven’t been charged. Go back and try again.',
    'Ihre Sitzung war abgelaufen, es wurde nichts abgebucht. Gehen Sie zurück und versuchen Sie es erneut.',
  ],
  'customer.purchase.error.999002': [
    'We couldn’t confirm that it’s you. Sign in again, then try once more.',
    'Wir konnten Sie nicht bestätigen. Melden Sie sich neu an und versuchen Sie es noch einmal.',
  ],
  'page.Purchase.youAreRenting': ['You’re renting', 'Sie leihen'],
  'page.Purchase.youArePurchasing': ['You’re renting', 'Sie leihen'],
  'page.Purchase.enterPurchasePin': ['Enter your purchase PIN', 'Kauf-PIN eingeben'],
  'page.Purchase.incorrectPin': ['That’s not the right PIN.', 'Das ist nicht die richtige PIN.'],
  'page.Purchase.youPayingWithCreditCard': ['You pay with the card', 'Sie zahlen mit der Karte'],
  'page.Purchase.willBeAutomaticallyRent': [
    'With the last digit the rental starts.',
    'Mit der letzten Ziffer beginnt die Leihe.',
  ],
  'page.Purchase.isRentedAuto': ['is rented with the last digit.', 'wird mit der letzten Ziffer geliehen.'],
  'page.Purchase.noPaymentMethodFound': ['How would you like to pay?', 'Wie möchten Sie bezahlen?'],
  'page.Purchase.scanQR': [
    'Scan the code or open this address to finish the payment.',
    'Scannen Sie den Code oder öffnen Sie diese Adresse, um zu bezahlen.',
  ],
  'page.Purchase.subscribedSince': ['Yours since', 'Gebucht seit'],
  'page.Purchase.back': ['Back', 'Zurück'],
  'page.Purchase.backToAccountPage': ['Your plan', 'Ihr Tarif'],
  'page.PurchaseStatus.pendingPurchase': [
    'Your payment is on its way. We’ll unlock the title as soon as it arrives.',
    'Ihre Zahlung ist unterwegs. Sobald sie da ist, schalten wir den Titel frei.',
  ],
  'page.PurchaseStatus.incompletePurchase': ['The purchase didn’t go through', 'Der Kauf hat nicht geklappt'],
  'page.PurchaseStatus.back': ['Back', 'Zurück'],
  'page.Redirect.back': ['Back', 'Zurück'],
} satisfies Texts
