import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class MediaFileTypeAddAction extends action(
  'mediafiletype',
  'add',
  { mediaFileType: o('RevudaMediaFileType') },
  o('RevudaMediaFileType'),
) {}
export class MediaFileTypeDeleteAction extends action('mediafiletype', 'delete', { id: n }, b) {}
export class MediaFileTypeListAction extends action(
  'mediafiletype',
  'list',
  {},
  o('RevudaMediaFileTypeListResponse'),
) {}
export class MediaFileTypeUpdateAction extends action(
  'mediafiletype',
  'update',
  { id: n, mediaFileType: o('RevudaMediaFileType') },
  o('RevudaMediaFileType'),
) {}
