/*
 * Declares the requests that read bulk uploads, singly or page by page.
 * `AssetAddFromBulkUploadAction` starts one.
 */
import { action } from '../core/action'
import { n, o } from '../core/properties'

export class BulkUploadGetAction extends action('bulkupload', 'get', { id: n }, o('RevudaBulkUpload')) {}
export class BulkUploadListAction extends action(
  'bulkupload',
  'list',
  { filter: o('RevudaBulkUploadFilter'), pager: o('RevudaFilterPager') },
  o('RevudaBulkUploadListResponse'),
) {}
