import { o, v } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class IngestStatusGetEpgListAction extends action(
  'ingeststatus',
  'getEpgList',
  { idsFilter: o('RevudaIngestByIdsFilter'), filter: o('RevudaIngestByCompoundFilter'), pager: o('RevudaFilterPager') },
  o('RevudaIngestStatusEpgListResponse'),
) {}
export class IngestStatusGetPartnerConfigurationAction extends action(
  'ingeststatus',
  'getPartnerConfiguration',
  {},
  o('RevudaIngestStatusPartnerConfiguration'),
) {}
export class IngestStatusUpdatePartnerConfigurationAction extends action(
  'ingeststatus',
  'updatePartnerConfiguration',
  { config: o('RevudaIngestStatusPartnerConfiguration') },
  v,
) {}
