/*
 * Declares add, delete, list and update for imagetype; update takes the id beside the imageType
 * object, and both add and update result in a RevudaImageType.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class ImageTypeAddAction extends action(
  'imagetype',
  'add',
  { imageType: o('RevudaImageType') },
  o('RevudaImageType'),
) {}
export class ImageTypeDeleteAction extends action('imagetype', 'delete', { id: n }, b) {}
export class ImageTypeListAction extends action(
  'imagetype',
  'list',
  { filter: o('RevudaImageTypeFilter') },
  o('RevudaImageTypeListResponse'),
) {}
export class ImageTypeUpdateAction extends action(
  'imagetype',
  'update',
  { id: n, imageType: o('RevudaImageType') },
  o('RevudaImageType'),
) {}
