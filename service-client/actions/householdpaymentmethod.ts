/*
 * Declares the householdpaymentmethod actions; remove, forceRemove and setAsDefault need both
 * paymentGatewayId and paymentMethodId, so a method id alone is not enough.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class HouseholdPaymentMethodAddAction extends action(
  'householdpaymentmethod',
  'add',
  { householdPaymentMethod: o('RevudaHouseholdPaymentMethod') },
  o('RevudaHouseholdPaymentMethod'),
) {}
/**
 * Parameters and result match remove; the action name is the sole difference, so swapping the two
 * raises no type error.
 */
export class HouseholdPaymentMethodForceRemoveAction extends action(
  'householdpaymentmethod',
  'forceRemove',
  { paymentGatewayId: n, paymentMethodId: n },
  b,
) {}
export class HouseholdPaymentMethodListAction extends action(
  'householdpaymentmethod',
  'list',
  {},
  o('RevudaHouseholdPaymentMethodListResponse'),
) {}
export class HouseholdPaymentMethodRemoveAction extends action(
  'householdpaymentmethod',
  'remove',
  { paymentGatewayId: n, paymentMethodId: n },
  b,
) {}
export class HouseholdPaymentMethodSetAsDefaultAction extends action(
  'householdpaymentmethod',
  'setAsDefault',
  { paymentGatewayId: n, paymentMethodId: n },
  b,
) {}
