import { type PlainPrice, toIntlLocale } from '@integration'
import { getDisplayLocale } from './i18n'

/** "3,99 €" as the viewer's language writes it; in English "3.99€". */
export const formatPrice = ({ amount, currency, currencySign }: PlainPrice): string => {
  const locale = getDisplayLocale()
  if (amount !== undefined && currency && !locale.startsWith('en')) {
    try {
      return new Intl.NumberFormat(toIntlLocale(locale), { style: 'currency', currency }).format(amount)
    } catch {
      // Intl rejects the operator's currency code.
    }
  }
  return `${amount ?? ''}${currencySign ?? ''}`
}
