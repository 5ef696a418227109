import { action } from '../core/action'
import { b, m, n, o, s } from '../core/properties'

export class SessionCreateSessionCharacteristicAction extends action(
  'session',
  'createSessionCharacteristic',
  {
    userId: s,
    householdId: n,
    udid: s,
    expiration: n,
    regionId: n,
    sessionCharacteristicParams: m('RevudaStringValueArray'),
  },
  o('RevudaSessionCharacteristic'),
) {}
export class SessionGetAction extends action('session', 'get', { session: s }, o('RevudaSession')) {}
export class SessionRevokeAction extends action('session', 'revoke', {}, b) {}
export class SessionSwitchUserAction extends action(
  'session',
  'switchUser',
  { userIdToSwitch: s },
  o('RevudaLoginSession'),
) {}
