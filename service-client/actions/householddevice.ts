/*
 * Declares the householddevice actions, several of which identify a device by udid. Pins span more
 * than one action: generatePin takes udid and brandId and results in a RevudaDevicePin, while
 * addByPin and loginWithPin take a pin as input.
 */
import { action } from '../core/action'
import { b, e, m, n, o, s } from '../core/properties'

export class HouseholdDeviceAddAction extends action(
  'householddevice',
  'add',
  { device: o('RevudaHouseholdDevice') },
  o('RevudaHouseholdDevice'),
) {}
/**
 * There is no udid parameter here; deviceName and pin are all it takes.
 */
export class HouseholdDeviceAddByPinAction extends action(
  'householddevice',
  'addByPin',
  { deviceName: s, pin: s },
  o('RevudaHouseholdDevice'),
) {}
export class HouseholdDeviceDeleteAction extends action('householddevice', 'delete', { udid: s }, b) {}
export class HouseholdDeviceDeleteDynamicDataAction extends action(
  'householddevice',
  'deleteDynamicData',
  { udid: s, key: s },
  b,
) {}
export class HouseholdDeviceGeneratePinAction extends action(
  'householddevice',
  'generatePin',
  { udid: s, brandId: n },
  o('RevudaDevicePin'),
) {}
export class HouseholdDeviceGetAction extends action(
  'householddevice',
  'get',
  { udid: s },
  o('RevudaHouseholdDevice'),
) {}
export class HouseholdDeviceListAction extends action(
  'householddevice',
  'list',
  { filter: o('RevudaHouseholdDeviceFilter') },
  o('RevudaHouseholdDeviceListResponse'),
) {}
/**
 * Results in a RevudaLoginResponse, not a device, and takes partnerId as an explicit parameter.
 */
export class HouseholdDeviceLoginWithPinAction extends action(
  'householddevice',
  'loginWithPin',
  { partnerId: n, pin: s, udid: s, extraParams: m('RevudaStringValue') },
  o('RevudaLoginResponse'),
) {}
export class HouseholdDeviceUpdateAction extends action(
  'householddevice',
  'update',
  { udid: s, device: o('RevudaHouseholdDevice') },
  o('RevudaHouseholdDevice'),
) {}
export class HouseholdDeviceUpdateStatusAction extends action(
  'householddevice',
  'updateStatus',
  { udid: s, status: e('RevudaDeviceStatus') },
  b,
) {}
/**
 * value is a RevudaStringValue object, not a bare s; deleteDynamicData takes the same udid and key
 * without it.
 */
export class HouseholdDeviceUpsertDynamicDataAction extends action(
  'householddevice',
  'upsertDynamicData',
  { udid: s, key: s, value: o('RevudaStringValue') },
  o('RevudaDynamicData'),
) {}
