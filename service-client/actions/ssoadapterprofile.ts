import { action } from '../core/action'
import { a, b, n, o, s } from '../core/properties'

export class SsoAdapterProfileAddAction extends action(
  'ssoadapterprofile',
  'add',
  { ssoAdapter: o('RevudaSSOAdapterProfile') },
  o('RevudaSSOAdapterProfile'),
) {}
export class SsoAdapterProfileDeleteAction extends action('ssoadapterprofile', 'delete', { ssoAdapterId: n }, b) {}
export class SsoAdapterProfileGenerateSharedSecretAction extends action(
  'ssoadapterprofile',
  'generateSharedSecret',
  { ssoAdapterId: n },
  o('RevudaSSOAdapterProfile'),
) {}
export class SsoAdapterProfileInvokeAction extends action(
  'ssoadapterprofile',
  'invoke',
  { intent: s, adapterData: a('RevudaKeyValue') },
  o('RevudaSSOAdapterProfileInvoke'),
) {}
export class SsoAdapterProfileListAction extends action(
  'ssoadapterprofile',
  'list',
  {},
  o('RevudaSSOAdapterProfileListResponse'),
) {}
export class SsoAdapterProfileUpdateAction extends action(
  'ssoadapterprofile',
  'update',
  { ssoAdapterId: n, ssoAdapter: o('RevudaSSOAdapterProfile') },
  o('RevudaSSOAdapterProfile'),
) {}
