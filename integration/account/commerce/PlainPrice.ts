import type { RevudaPrice } from '../../../service-client/types/products'
import { pick } from '../../foundation/utils/pick'

/** An amount of money, empty when there is no price. */
export interface PlainPrice {
  amount?: number
  currency?: string
  currencySign?: string
}

export const toPlainPrice = (price: Partial<RevudaPrice> = {}): PlainPrice =>
  pick(price, 'amount', 'currency', 'currencySign')
