/*
 * Declares the requests that manage single category items. Whole trees of them are read through
 * `categorytree`.
 */
import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class CategoryItemAddAction extends action(
  'categoryitem',
  'add',
  { objectToAdd: o('RevudaCategoryItem') },
  o('RevudaCategoryItem'),
) {}
/**
 * The item to change is named by `id`, beside the new content in `objectToUpdate`.
 */
export class CategoryItemUpdateAction extends action(
  'categoryitem',
  'update',
  { id: n, objectToUpdate: o('RevudaCategoryItem') },
  o('RevudaCategoryItem'),
) {}
export class CategoryItemDeleteAction extends action('categoryitem', 'delete', { id: n }, v) {}
export class CategoryItemListAction extends action(
  'categoryitem',
  'list',
  { filter: o('RevudaCategoryItemFilter'), pager: o('RevudaFilterPager') },
  o('RevudaCategoryItemListResponse'),
) {}
