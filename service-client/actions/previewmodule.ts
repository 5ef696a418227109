import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class PreviewModuleAddAction extends action(
  'previewmodule',
  'add',
  { previewModule: o('RevudaPreviewModule') },
  o('RevudaPreviewModule'),
) {}
export class PreviewModuleDeleteAction extends action('previewmodule', 'delete', { id: n }, b) {}
export class PreviewModuleListAction extends action(
  'previewmodule',
  'list',
  { filter: o('RevudaPreviewModuleFilter') },
  o('RevudaPreviewModuleListResponse'),
) {}
export class PreviewModuleUpdateAction extends action(
  'previewmodule',
  'update',
  { id: n, previewModule: o('RevudaPreviewModule') },
  o('RevudaPreviewModule'),
) {}
