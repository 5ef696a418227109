/*
 * Declares the requests that read or duplicate a category tree, each answered with a tree.
 */
import { action } from '../core/action'
import { n, o, off, s } from '../core/properties'

export class CategoryTreeDuplicateAction extends action(
  'categorytree',
  'duplicate',
  { categoryItemId: n, name: s },
  o('RevudaCategoryTree'),
) {}
export class CategoryTreeGetAction extends action(
  'categorytree',
  'get',
  { categoryItemId: n, filter: off },
  o('RevudaCategoryTree'),
) {}
/**
 * Finds the tree by `versionId` and device family instead of by `categoryItemId`.
 */
export class CategoryTreeGetByVersionAction extends action(
  'categorytree',
  'getByVersion',
  { versionId: n, deviceFamilyId: n },
  o('RevudaCategoryTree'),
) {}
