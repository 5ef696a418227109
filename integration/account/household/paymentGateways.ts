import {
  HouseholdPaymentGatewayInvokeAction,
  HouseholdPaymentGatewayListAction,
} from '../../../service-client/actions/householdpaymentgateway'
import { RevudaKeyValue } from '../../../service-client/types/values'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

export const householdGetPaymentGateways = () =>
  revudaClient().request(new HouseholdPaymentGatewayListAction()).pipe(logFailure())

/** Asks a gateway for its configuration. */
export const householdInvokePaymentGateways = (paymentGatewayId: number) =>
  revudaClient()
    .request(
      new HouseholdPaymentGatewayInvokeAction({
        paymentGatewayId,
        intent: 'Config',
        // The service requires at least one parameter, even an empty one.
        extraParameters: [new RevudaKeyValue()],
      }),
    )
    .pipe(logFailure())
