import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class OssAdapterProfileAddAction extends action(
  'ossadapterprofile',
  'add',
  { ossAdapter: o('RevudaOSSAdapterProfile') },
  o('RevudaOSSAdapterProfile'),
) {}
export class OssAdapterProfileDeleteAction extends action('ossadapterprofile', 'delete', { ossAdapterId: n }, b) {}
export class OssAdapterProfileGenerateSharedSecretAction extends action(
  'ossadapterprofile',
  'generateSharedSecret',
  { ossAdapterId: n },
  o('RevudaOSSAdapterProfile'),
) {}
export class OssAdapterProfileGetAction extends action(
  'ossadapterprofile',
  'get',
  { id: n },
  o('RevudaOSSAdapterProfile'),
) {}
export class OssAdapterProfileListAction extends action(
  'ossadapterprofile',
  'list',
  {},
  o('RevudaOSSAdapterProfileListResponse'),
) {}
export class OssAdapterProfileUpdateAction extends action(
  'ossadapterprofile',
  'update',
  { ossAdapterId: n, ossAdapter: o('RevudaOSSAdapterProfile') },
  o('RevudaOSSAdapterProfile'),
) {}
