/*
 * Declares add, delete, list and setContent for image.
 */
import { action } from '../core/action'
import { b, n, o, v } from '../core/properties'

export class ImageAddAction extends action('image', 'add', { image: o('RevudaImage') }, o('RevudaImage')) {}
export class ImageDeleteAction extends action('image', 'delete', { id: n }, b) {}
export class ImageListAction extends action(
  'image',
  'list',
  { filter: o('RevudaImageFilter') },
  o('RevudaImageListResponse'),
) {}
/**
 * Content goes in through its own action, keyed by an image id; add takes just the RevudaImage
 * object.
 */
export class ImageSetContentAction extends action(
  'image',
  'setContent',
  { id: n, content: o('RevudaContentResource') },
  v,
) {}
