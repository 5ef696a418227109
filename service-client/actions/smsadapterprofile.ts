import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class SmsAdapterProfileAddAction extends action(
  'smsadapterprofile',
  'add',
  { objectToAdd: o('RevudaSmsAdapterProfile') },
  o('RevudaSmsAdapterProfile'),
) {}
export class SmsAdapterProfileDeleteAction extends action('smsadapterprofile', 'delete', { id: n }, v) {}
export class SmsAdapterProfileGenerateSharedSecretAction extends action(
  'smsadapterprofile',
  'generateSharedSecret',
  { smsAdapterId: n },
  o('RevudaSmsAdapterProfile'),
) {}
export class SmsAdapterProfileGetAction extends action(
  'smsadapterprofile',
  'get',
  { id: n },
  o('RevudaSmsAdapterProfile'),
) {}
export class SmsAdapterProfileListAction extends action(
  'smsadapterprofile',
  'list',
  { filter: o('RevudaSmsAdapterProfileFilter') },
  o('RevudaSmsAdapterProfileListResponse'),
) {}
export class SmsAdapterProfileUpdateAction extends action(
  'smsadapterprofile',
  'update',
  { id: n, objectToUpdate: o('RevudaSmsAdapterProfile') },
  o('RevudaSmsAdapterProfile'),
) {}
