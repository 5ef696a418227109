import { action } from '../core/action'
import { o, v } from '../core/properties'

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
