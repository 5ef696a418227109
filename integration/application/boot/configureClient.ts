import { qelSetConfig, qelUpdateConfig } from '../../foundation/client/QeLConfig'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { authParameters } from '../../foundation/flags/authParameters'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'

/** Without `update` the configuration is replaced, which drops the session token and the language. */
export const configureClient = (params: ApplicationParameters, dms: DmsRecord, update: boolean) => {
  const { oauthBaseUrl, BreloAuthServiceParam, ...signIn } = authParameters()
  const apply = update ? qelUpdateConfig : qelSetConfig
  apply({
    ...signIn,
    endpointUrl: dms.endpointUrl,
    requestTimeout: dms.serverTimeOut * 1000,
    clientTag: params.dmsSetting.clientTag,
    brandId: params.deviceAttributes.brandId,
    persistCachingTtl: featureEnabler.variation('persistCachingTtl'),
  })
}
