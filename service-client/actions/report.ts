import { action } from '../core/action'
import { o, s } from '../core/properties'

export class ReportGetAction extends action('report', 'get', { udid: s }, o('RevudaReport')) {}
export class ReportListAction extends action(
  'report',
  'list',
  { filter: o('RevudaReportFilter'), pager: o('RevudaFilterPager') },
  o('RevudaReportListResponse'),
) {}
