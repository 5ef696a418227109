import { n, o, v } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class CompensationAddAction extends action(
  'compensation',
  'add',
  { compensation: o('RevudaCompensation') },
  o('RevudaCompensation'),
) {}
export class CompensationDeleteAction extends action('compensation', 'delete', { id: n }, v) {}
export class CompensationGetAction extends action('compensation', 'get', { id: n }, o('RevudaCompensation')) {}
