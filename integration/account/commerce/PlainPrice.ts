import type { RevudaPrice } from '../../../service-client/types/products'
import type { PlainPrice } from '../../catalogue/assets/offers'
import { pick } from '../../foundation/utils/pick'

export const toPlainPrice = (price: Partial<RevudaPrice> = {}): PlainPrice =>
  pick(price, 'amount', 'currency', 'currencySign')
