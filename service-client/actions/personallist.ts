import { n, o, v } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class PersonalListAddAction extends action(
  'personallist',
  'add',
  { personalList: o('RevudaPersonalList') },
  o('RevudaPersonalList'),
) {}
export class PersonalListDeleteAction extends action('personallist', 'delete', { personalListId: n }, v) {}
export class PersonalListListAction extends action(
  'personallist',
  'list',
  { filter: o('RevudaPersonalListFilter'), pager: o('RevudaFilterPager') },
  o('RevudaPersonalListListResponse'),
) {}
