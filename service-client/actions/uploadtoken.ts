import { action, uploadAction } from '../core/action'
import { f, o, s } from '../core/properties'

export class UploadTokenAddAction extends action(
  'uploadtoken',
  'add',
  { uploadToken: o('RevudaUploadToken') },
  o('RevudaUploadToken'),
) {}
export class UploadTokenUploadAction extends uploadAction(
  'uploadtoken',
  'upload',
  { uploadTokenId: s, fileData: f },
  o('RevudaUploadToken'),
) {}
