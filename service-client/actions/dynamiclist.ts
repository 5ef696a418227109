/*
 * Declares the dynamiclist actions; four are built with action(), while the bulk upload, which
 * takes fileData, is built with uploadAction().
 */
import { action, uploadAction } from '../core/action'
import { f, n, o, v } from '../core/properties'

export class DynamicListAddAction extends action(
  'dynamiclist',
  'add',
  { objectToAdd: o('RevudaDynamicList') },
  o('RevudaDynamicList'),
) {}
export class DynamicListUpdateAction extends action(
  'dynamiclist',
  'update',
  { id: n, objectToUpdate: o('RevudaDynamicList') },
  o('RevudaDynamicList'),
) {}
export class DynamicListDeleteAction extends action('dynamiclist', 'delete', { id: n }, v) {}
export class DynamicListListAction extends action(
  'dynamiclist',
  'list',
  { filter: o('RevudaDynamicListFilter'), pager: o('RevudaFilterPager') },
  o('RevudaDynamicListListResponse'),
) {}
/**
 * jobData and bulkUploadData go beside the file, and the result is a RevudaBulkUpload, not the
 * RevudaDynamicList that add gives.
 */
export class DynamicListAddFromBulkUploadAction extends uploadAction(
  'dynamiclist',
  'addFromBulkUpload',
  { fileData: f, jobData: o('RevudaBulkUploadExcelJobData'), bulkUploadData: o('RevudaBulkUploadDynamicListData') },
  o('RevudaBulkUpload'),
) {}
