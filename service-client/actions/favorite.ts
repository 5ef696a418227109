/*
 * Declares add, delete and list for favorite; add results in the same type it takes, and delete
 * needs an id.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class FavoriteAddAction extends action(
  'favorite',
  'add',
  { favorite: o('RevudaFavorite') },
  o('RevudaFavorite'),
) {}
export class FavoriteDeleteAction extends action('favorite', 'delete', { id: n }, b) {}
export class FavoriteListAction extends action(
  'favorite',
  'list',
  { filter: o('RevudaFavoriteFilter') },
  o('RevudaFavoriteListResponse'),
) {}
