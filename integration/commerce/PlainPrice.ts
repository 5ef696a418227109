import type { RevudaPrice } from '../../service-client/types/products'

/** An amount of money, empty when there is no price. */
export interface PlainPrice {
  amount?: number
  currency?: string
  currencySign?: string
}

export const toPlainPrice = ({ amount, currency, currencySign }: Partial<RevudaPrice> = {}): PlainPrice => ({
  amount,
  currency,
  currencySign,
})
