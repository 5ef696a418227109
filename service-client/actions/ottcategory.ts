import { action } from '../core/action'
import { n, o } from '../core/properties'

export class OttCategoryGetAction extends action('ottcategory', 'get', { id: n }, o('RevudaOTTCategory')) {}
