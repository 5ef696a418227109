import { action } from '../core/action'
import { b, n, o, s } from '../core/properties'

export class SystemClearLocalServerCacheAction extends action(
  'system',
  'clearLocalServerCache',
  { clearCacheAction: s, key: s },
  b,
) {}
export class SystemGetInvalidationKeyValueAction extends action(
  'system',
  'getInvalidationKeyValue',
  { invalidationKey: s, layeredCacheConfigName: s, groupId: n },
  o('RevudaLongValue'),
) {}
export class SystemGetLayeredCacheGroupConfigAction extends action(
  'system',
  'getLayeredCacheGroupConfig',
  { groupId: n },
  o('RevudaStringValue'),
) {}
export class SystemGetTimeAction extends action('system', 'getTime', {}, n) {}
export class SystemGetVersionAction extends action('system', 'getVersion', {}, s) {}
export class SystemIncrementLayeredCacheGroupConfigVersionAction extends action(
  'system',
  'incrementLayeredCacheGroupConfigVersion',
  { groupId: n },
  b,
) {}
export class SystemInvalidateLayeredCacheInvalidationKeyAction extends action(
  'system',
  'invalidateLayeredCacheInvalidationKey',
  { key: s },
  b,
) {}
export class SystemPingAction extends action('system', 'ping', {}, b) {}
