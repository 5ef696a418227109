/*
 * Declares duration list, which takes neither a filter nor a pager.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class DurationListAction extends action('duration', 'list', {}, o('RevudaDurationListResponse')) {}
