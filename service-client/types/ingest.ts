import { a, b, e, m, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaCrudFilter, RevudaCrudObject, RevudaFilter, RevudaListResponse } from './common'

export enum RevudaBulkUploadJobStatus {
  failed = 'Failed',
  fatal = 'Fatal',
  parsing = 'Parsing',
  partial = 'Partial',
  pending = 'Pending',
  processed = 'Processed',
  processing = 'Processing',
  queued = 'Queued',
  success = 'Success',
  uploaded = 'Uploaded',
}
export enum RevudaBulkUploadJobAction {
  delete = 'Delete',
  upsert = 'Upsert',
}
export class RevudaBulkUpload extends type(RevudaObjectBase, {
  id: ro(n),
  fileName: ro(s),
  status: ro(e('RevudaBulkUploadJobStatus')),
  action: ro(e('RevudaBulkUploadJobAction')),
  numOfObjects: ro(n),
  createDate: ro(n),
  updateDate: ro(n),
  uploadedByUserId: ro(n),
  results: ro(a('RevudaBulkUploadResult')),
  errors: ro(a('RevudaMessage')),
}) {}
export class RevudaBulkUploadFilter extends type(RevudaFilter, {
  bulkObjectTypeEqual: s,
  createDateGreaterThanOrEqual: n,
  uploadedByUserIdEqualCurrent: b,
  statusIn: s,
}) {}
export class RevudaBulkUploadListResponse extends type(RevudaListResponse, { objects: a('RevudaBulkUpload') }) {}

export enum RevudaBulkUploadResultStatus {
  error = 'Error',
  inprogress = 'InProgress',
  ok = 'Ok',
}
export class RevudaBulkUploadResult extends type(RevudaObjectBase, {}) {}
export class RevudaBulkUploadMediaAssetResult extends type(RevudaBulkUploadResult, {}) {}
export class RevudaBulkUploadLiveAssetResult extends type(RevudaBulkUploadMediaAssetResult, {}) {}
export class RevudaBulkUploadProgramAssetResult extends type(RevudaBulkUploadResult, {
  programId: ro(n),
  programExternalId: ro(s),
  liveAssetId: ro(n),
}) {}
export class RevudaBulkUploadDynamicListResult extends type(RevudaBulkUploadResult, {}) {}
export class RevudaBulkUploadUdidDynamicListResult extends type(RevudaBulkUploadDynamicListResult, { udid: ro(s) }) {}
export class RevudaBulkUploadJobData extends type(RevudaObjectBase, {}) {}
export class RevudaBulkUploadExcelJobData extends type(RevudaBulkUploadJobData, {}) {}
export class RevudaBulkUploadAssetData extends type(RevudaObjectBase, {}) {}
export class RevudaBulkUploadDynamicListData extends type(RevudaObjectBase, {}) {}

export class RevudaDynamicList extends type(RevudaCrudObject, {
  id: ro(n),
  createDate: ro(n),
  updateDate: ro(n),
  name: s,
}) {}
export class RevudaDynamicListFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaDynamicListIdInFilter extends type(RevudaDynamicListFilter, { idIn: s }) {}
export class RevudaDynamicListSearchFilter extends type(RevudaDynamicListFilter, { idEqual: n, valueEqual: s }) {}
export class RevudaUdidDynamicListSearchFilter extends type(RevudaDynamicListSearchFilter, {}) {}
export class RevudaDynamicListListResponse extends type(RevudaListResponse, { objects: a('RevudaDynamicList') }) {}

export class RevudaUdidDynamicList extends type(RevudaDynamicList, {}) {}

export class RevudaIngestProfile extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  assetTypeId: n,
  transformationAdapterUrl: s,
  transformationAdapterSettings: m('RevudaStringValue'),
  transformationAdapterSharedSecret: s,
  defaultAutofillPolicy: s,
  defaultOverlapPolicy: s,
}) {}
export class RevudaIngestProfileListResponse extends type(RevudaListResponse, { objects: a('RevudaIngestProfile') }) {}

export class RevudaIngestEpg extends type(RevudaObjectBase, {
  ingestId: n,
  ingestName: s,
  ingestedByUserId: n,
  ingestStatus: s,
  createdDate: n,
}) {}
export class RevudaIngestByCompoundFilter extends type(RevudaFilter, {
  ingestNameContains: s,
  ingestedByUserIdIn: s,
  ingestStatusIn: s,
  createdDateGreaterThan: n,
  createdDateSmallerThan: n,
}) {}
export class RevudaIngestByIdsFilter extends type(RevudaFilter, { ingestIdIn: s }) {}
export class RevudaIngestStatusEpgListResponse extends type(RevudaListResponse, { objects: a('RevudaIngestEpg') }) {}

export class RevudaIngestStatusPartnerConfiguration extends type(RevudaObjectBase, {}) {}

export class RevudaExportTask extends type(RevudaObjectBase, { id: ro(n) }) {}
export class RevudaExportTaskFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaExportTaskListResponse extends type(RevudaListResponse, { objects: a('RevudaExportTask') }) {}

export class RevudaUploadToken extends type(RevudaObjectBase, { id: ro(s) }) {}

register({
  RevudaBulkUpload,
  RevudaBulkUploadFilter,
  RevudaBulkUploadListResponse,
  RevudaBulkUploadResult,
  RevudaBulkUploadMediaAssetResult,
  RevudaBulkUploadLiveAssetResult,
  RevudaBulkUploadProgramAssetResult,
  RevudaBulkUploadDynamicListResult,
  RevudaBulkUploadUdidDynamicListResult,
  RevudaBulkUploadJobData,
  RevudaBulkUploadExcelJobData,
  RevudaBulkUploadAssetData,
  RevudaBulkUploadDynamicListData,
  RevudaDynamicList,
  RevudaDynamicListFilter,
  RevudaDynamicListIdInFilter,
  RevudaDynamicListSearchFilter,
  RevudaUdidDynamicListSearchFilter,
  RevudaDynamicListListResponse,
  RevudaUdidDynamicList,
  RevudaIngestProfile,
  RevudaIngestProfileListResponse,
  RevudaIngestEpg,
  RevudaIngestByCompoundFilter,
  RevudaIngestByIdsFilter,
  RevudaIngestStatusEpgListResponse,
  RevudaIngestStatusPartnerConfiguration,
  RevudaExportTask,
  RevudaExportTaskFilter,
  RevudaExportTaskListResponse,
  RevudaUploadToken,
})
