import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class AssetListAction extends action('asset', 'list', { filter: o('RevudaFilter') }, o('RevudaListResponse')) {}
