/*
 * Declares the requests that manage versions of category trees, create one from a category item
 * and choose the default.
 */
import { action } from '../core/action'
import { n, o, off, s, v } from '../core/properties'

export class CategoryVersionAddAction extends action(
  'categoryversion',
  'add',
  { objectToAdd: o('RevudaCategoryVersion') },
  o('RevudaCategoryVersion'),
) {}
export class CategoryVersionUpdateAction extends action(
  'categoryversion',
  'update',
  { id: n, objectToUpdate: o('RevudaCategoryVersion') },
  o('RevudaCategoryVersion'),
) {}
export class CategoryVersionDeleteAction extends action('categoryversion', 'delete', { id: n }, v) {}
export class CategoryVersionListAction extends action(
  'categoryversion',
  'list',
  { filter: o('RevudaCategoryVersionFilter'), pager: o('RevudaFilterPager') },
  o('RevudaCategoryVersionListResponse'),
) {}
/**
 * Answers with the version, not with the tree. `CategoryTreeGetByVersionAction` reads a tree by
 * its version.
 */
export class CategoryVersionCreateTreeAction extends action(
  'categoryversion',
  'createTree',
  { categoryItemId: n, name: s, comment: s },
  o('RevudaCategoryVersion'),
) {}
/**
 * Answers with `v`, so a caller that needs the changed version has to list the versions again.
 */
export class CategoryVersionSetDefaultAction extends action(
  'categoryversion',
  'setDefault',
  { id: n, force: off },
  v,
) {}
