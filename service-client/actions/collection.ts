/*
 * Declares the requests that manage collections and list them page by page.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class CollectionAddAction extends action(
  'collection',
  'add',
  { collection: o('RevudaCollection') },
  o('RevudaCollection'),
) {}
/**
 * Answers with `b`, while adding and updating answer with the collection.
 */
export class CollectionDeleteAction extends action('collection', 'delete', { id: n }, b) {}
export class CollectionListAction extends action(
  'collection',
  'list',
  { filter: o('RevudaCollectionFilter'), pager: o('RevudaFilterPager') },
  o('RevudaCollectionListResponse'),
) {}
export class CollectionUpdateAction extends action(
  'collection',
  'update',
  { id: n, collection: o('RevudaCollection') },
  o('RevudaCollection'),
) {}
