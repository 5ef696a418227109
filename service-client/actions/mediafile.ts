import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class MediaFileAddAction extends action(
  'mediafile',
  'add',
  { mediaFile: o('RevudaMediaFile') },
  o('RevudaMediaFile'),
) {}
export class MediaFileDeleteAction extends action('mediafile', 'delete', { id: n }, b) {}
export class MediaFileListAction extends action(
  'mediafile',
  'list',
  { filter: o('RevudaMediaFileFilter') },
  o('RevudaMediaFileListResponse'),
) {}
export class MediaFileUpdateAction extends action(
  'mediafile',
  'update',
  { id: n, mediaFile: o('RevudaMediaFile') },
  o('RevudaMediaFile'),
) {}
