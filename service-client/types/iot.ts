import { n, o, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaCrudFilter, RevudaCrudObject } from './common'

export class RevudaIot extends type(RevudaCrudObject, {
  udid: s,
  accessKey: s,
  accessSecretKey: s,
  username: s,
  userPassword: s,
  identityId: s,
  thingArn: s,
  thingId: s,
  principal: s,
  endPoint: s,
  extendedEndPoint: s,
  identityPoolId: s,
}) {}
export class RevudaIotProfileAws extends type(RevudaCrudObject, {
  iotEndPoint: s,
  accessKeyId: s,
  secretAccessKey: s,
  userPoolId: s,
  clientId: s,
  identityPoolId: s,
  region: s,
  updateDate: n,
}) {}
export class RevudaIotProfile extends type(RevudaCrudObject, {
  adapterUrl: s,
  iotProfileAws: o('RevudaIotProfileAws'),
}) {}
export class RevudaIotClientConfiguration extends type(RevudaObjectBase, {}) {}
export class RevudaIotFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaIotProfileFilter extends type(RevudaCrudFilter, {}) {}

register({
  RevudaIot,
  RevudaIotProfileAws,
  RevudaIotProfile,
  RevudaIotClientConfiguration,
  RevudaIotFilter,
  RevudaIotProfileFilter,
})
