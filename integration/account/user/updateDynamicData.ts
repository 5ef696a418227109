import { OttUserUpdateDynamicDataAction } from '../../../service-client/actions/ottuser'
import { RevudaStringValue } from '../../../service-client/types/values'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import type { DynamicDataTypeEnum } from '../../foundation/constants/household'

/** Stores one of the viewer's settings on the service. */
export const updateDynamicData = ({ key, value }: { key: `${DynamicDataTypeEnum}` | (string & {}); value: string }) =>
  revudaClient()
    .request(new OttUserUpdateDynamicDataAction({ key, value: new RevudaStringValue({ value }) }))
    .pipe(logFailure())
