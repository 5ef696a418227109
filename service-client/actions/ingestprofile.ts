import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class IngestProfileAddAction extends action(
  'ingestprofile',
  'add',
  { ingestProfile: o('RevudaIngestProfile') },
  o('RevudaIngestProfile'),
) {}
export class IngestProfileDeleteAction extends action('ingestprofile', 'delete', { ingestProfileId: n }, b) {}
export class IngestProfileListAction extends action(
  'ingestprofile',
  'list',
  {},
  o('RevudaIngestProfileListResponse'),
) {}
export class IngestProfileUpdateAction extends action(
  'ingestprofile',
  'update',
  { ingestProfileId: n, ingestProfile: o('RevudaIngestProfile') },
  o('RevudaIngestProfile'),
) {}
