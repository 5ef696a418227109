import { action } from '../core/action'
import { a, b, n, o, s, v } from '../core/properties'

export class RegionAddAction extends action('region', 'add', { region: o('RevudaRegion') }, o('RevudaRegion')) {}
export class RegionLinearchannelbulkaddAction extends action(
  'region',
  'linearchannelbulkadd',
  { linearChannelId: n, regionChannelNumbers: a('RevudaRegionChannelNumber') },
  b,
) {}
export class RegionLinearchannelbulkdeleteAction extends action(
  'region',
  'linearchannelbulkdelete',
  { linearChannelId: n, regionIds: s },
  b,
) {}
export class RegionDeleteAction extends action('region', 'delete', { id: n }, v) {}
export class RegionListAction extends action(
  'region',
  'list',
  { filter: o('RevudaBaseRegionFilter'), pager: o('RevudaFilterPager') },
  o('RevudaRegionListResponse'),
) {}
export class RegionUpdateAction extends action(
  'region',
  'update',
  { id: n, region: o('RevudaRegion') },
  o('RevudaRegion'),
) {}
