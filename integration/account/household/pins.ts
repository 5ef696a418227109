import { catchError, tap, throwError } from 'rxjs'
import { PinUpdateAction, PinValidateAction } from '../../../service-client/actions/pin'
import { RevudaEntityReferenceBy } from '../../../service-client/types/household'
import { RevudaPin, RevudaPinType } from '../../../service-client/types/users'
import { revudaClient } from '../../foundation/client/revudaClient'
import { maskSecrets } from '../../foundation/privacy/mask'

/** The error of a PIN check, for a wrong PIN and for an unreachable service alike. */
export interface PinFailure {
  /** The service's code. */
  error?: string
  message?: string
}

export const pinValidate = (pin: string, type: RevudaPinType) =>
  revudaClient()
    .request(new PinValidateAction({ pin, type }))
    .pipe(catchError(({ code, message }) => throwError((): PinFailure => ({ error: code, message }))))

export const pinValidatePurchase = (pin: string) => pinValidate(pin, RevudaPinType.purchase)

export const pinValidateParental = (pin: string) => pinValidate(pin, RevudaPinType.parental)

export const pinUpdate = (pin: RevudaPin, type: RevudaPinType, by: RevudaEntityReferenceBy) =>
  revudaClient()
    .request(new PinUpdateAction({ by, pin, type }))
    .pipe(tap({ error: failure => console.warn('Pin Update error', maskSecrets(failure)) }))

const updateHouseholdPin = (pin: string, type: RevudaPinType) =>
  pinUpdate(new RevudaPin({ pin, type }), type, RevudaEntityReferenceBy.household)

export const pinUpdatePurchase = (pin: string) => updateHouseholdPin(pin, RevudaPinType.purchase)

export const pinUpdateParental = (pin: string) => updateHouseholdPin(pin, RevudaPinType.parental)
