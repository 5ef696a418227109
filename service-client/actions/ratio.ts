import { action } from '../core/action'
import { n, o } from '../core/properties'

export class RatioAddAction extends action('ratio', 'add', { ratio: o('RevudaRatio') }, o('RevudaRatio')) {}
export class RatioListAction extends action('ratio', 'list', {}, o('RevudaRatioListResponse')) {}
export class RatioUpdateAction extends action(
  'ratio',
  'update',
  { id: n, ratio: o('RevudaRatio') },
  o('RevudaRatio'),
) {}
