/*
 * Declares the requests that add, read and delete a compensation.
 */
import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class CompensationAddAction extends action(
  'compensation',
  'add',
  { compensation: o('RevudaCompensation') },
  o('RevudaCompensation'),
) {}
/**
 * Answers with `v`, unlike the other two, which answer with the compensation.
 */
export class CompensationDeleteAction extends action('compensation', 'delete', { id: n }, v) {}
export class CompensationGetAction extends action('compensation', 'get', { id: n }, o('RevudaCompensation')) {}
