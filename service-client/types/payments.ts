import { a, b, m, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export class RevudaPaymentGatewayProfile extends type(RevudaObjectBase, {
  id: ro(n),
  paymentGatewaySettings: m('RevudaStringValue'),
  sharedSecret: ro(s),
}) {}
export class RevudaPaymentGatewayProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPaymentGatewayProfile'),
}) {}

export class RevudaPaymentGatewayConfiguration extends type(RevudaObjectBase, {
  paymentGatewayConfiguration: a('RevudaKeyValue'),
}) {}

export class RevudaPaymentMethodProfile extends type(RevudaObjectBase, { id: ro(n), paymentGatewayId: n }) {}
export class RevudaPaymentMethodProfileFilter extends type(RevudaFilter, { paymentGatewayIdEqual: n }) {}
export class RevudaPaymentMethodProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPaymentMethodProfile'),
}) {}

export class RevudaHouseholdPaymentGateway extends type(RevudaObjectBase, { id: ro(n) }) {}
export class RevudaHouseholdPaymentGatewayListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdPaymentGateway'),
}) {}

export class RevudaHouseholdPaymentMethod extends type(RevudaObjectBase, {
  id: ro(n),
  paymentGatewayId: n,
  details: s,
  isDefault: b,
}) {}
export class RevudaHouseholdPaymentMethodListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdPaymentMethod'),
}) {}

register({
  RevudaPaymentGatewayProfile,
  RevudaPaymentGatewayProfileListResponse,
  RevudaPaymentGatewayConfiguration,
  RevudaPaymentMethodProfile,
  RevudaPaymentMethodProfileFilter,
  RevudaPaymentMethodProfileListResponse,
  RevudaHouseholdPaymentGateway,
  RevudaHouseholdPaymentGatewayListResponse,
  RevudaHouseholdPaymentMethod,
  RevudaHouseholdPaymentMethodListResponse,
})
