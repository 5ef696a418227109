import { b, n, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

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
