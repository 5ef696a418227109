import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class MetaAddAction extends action('meta', 'add', { meta: o('RevudaMeta') }, o('RevudaMeta')) {}
export class MetaDeleteAction extends action('meta', 'delete', { id: n }, b) {}
export class MetaListAction extends action(
  'meta',
  'list',
  { filter: o('RevudaMetaFilter') },
  o('RevudaMetaListResponse'),
) {}
export class MetaUpdateAction extends action('meta', 'update', { id: n, meta: o('RevudaMeta') }, o('RevudaMeta')) {}
