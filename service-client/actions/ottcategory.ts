import { n, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class OttCategoryGetAction extends action('ottcategory', 'get', { id: n }, o('RevudaOTTCategory')) {}
