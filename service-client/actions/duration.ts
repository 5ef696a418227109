import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class DurationListAction extends action('duration', 'list', {}, o('RevudaDurationListResponse')) {}
