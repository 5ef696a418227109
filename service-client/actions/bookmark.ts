/*
 * Declares the requests that add a bookmark and list bookmarks by a filter.
 */
import { action } from '../core/action'
import { b, o } from '../core/properties'

export class BookmarkAddAction extends action('bookmark', 'add', { bookmark: o('RevudaBookmark') }, b) {}
export class BookmarkListAction extends action(
  'bookmark',
  'list',
  { filter: o('RevudaBookmarkFilter') },
  o('RevudaBookmarkListResponse'),
) {}
