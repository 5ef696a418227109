/*
 * Declares add, delete and list for drmprofile; add takes and results in a RevudaDrmProfile, while
 * list has no parameters.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class DrmProfileAddAction extends action(
  'drmprofile',
  'add',
  { drmProfile: o('RevudaDrmProfile') },
  o('RevudaDrmProfile'),
) {}
export class DrmProfileDeleteAction extends action('drmprofile', 'delete', { id: n }, b) {}
export class DrmProfileListAction extends action('drmprofile', 'list', {}, o('RevudaDrmProfileListResponse')) {}
