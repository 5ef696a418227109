import { action } from '../core/action'
import { n, o, v } from '../core/properties'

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
