/*
 * Declares the householdpaymentgateway actions, which use two identifiers: getChargeID and
 * setChargeID take paymentGatewayExternalId, declared with s, while enable, disable, invoke,
 * resume and suspend take paymentGatewayId, declared with n.
 */
import { action } from '../core/action'
import { a, b, n, o, s, v } from '../core/properties'

export class HouseholdPaymentGatewayDisableAction extends action(
  'householdpaymentgateway',
  'disable',
  { paymentGatewayId: n },
  b,
) {}
export class HouseholdPaymentGatewayEnableAction extends action(
  'householdpaymentgateway',
  'enable',
  { paymentGatewayId: n },
  b,
) {}
export class HouseholdPaymentGatewayGetChargeIDAction extends action(
  'householdpaymentgateway',
  'getChargeID',
  { paymentGatewayExternalId: s },
  s,
) {}
/**
 * The result is a RevudaPaymentGatewayConfiguration, and the RevudaKeyValue entries go under
 * extraParameters, while resume has them under adapterData.
 */
export class HouseholdPaymentGatewayInvokeAction extends action(
  'householdpaymentgateway',
  'invoke',
  { paymentGatewayId: n, intent: s, extraParameters: a('RevudaKeyValue') },
  o('RevudaPaymentGatewayConfiguration'),
) {}
export class HouseholdPaymentGatewayListAction extends action(
  'householdpaymentgateway',
  'list',
  {},
  o('RevudaHouseholdPaymentGatewayListResponse'),
) {}
/**
 * Resume and suspend result in v, whereas enable and disable result in b.
 */
export class HouseholdPaymentGatewayResumeAction extends action(
  'householdpaymentgateway',
  'resume',
  { paymentGatewayId: n, adapterData: a('RevudaKeyValue') },
  v,
) {}
export class HouseholdPaymentGatewaySetChargeIDAction extends action(
  'householdpaymentgateway',
  'setChargeID',
  { paymentGatewayExternalId: s, chargeId: s },
  b,
) {}
export class HouseholdPaymentGatewaySuspendAction extends action(
  'householdpaymentgateway',
  'suspend',
  { paymentGatewayId: n, suspendSettings: o('RevudaSuspendSettings') },
  v,
) {}
