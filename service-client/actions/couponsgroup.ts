/*
 * Declares six couponsgroup actions as classes, with action() called at module load to build each
 * base class from a service name, an action name, parameters and a result.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class CouponsGroupAddAction extends action(
  'couponsgroup',
  'add',
  { couponsGroup: o('RevudaCouponsGroup') },
  o('RevudaCouponsGroup'),
) {}
export class CouponsGroupDeleteAction extends action('couponsgroup', 'delete', { id: n }, b) {}
/**
 * The result is a RevudaStringValueArray, not the RevudaCouponsGroup that add, get and update
 * give.
 */
export class CouponsGroupGenerateAction extends action(
  'couponsgroup',
  'generate',
  { id: n, couponGenerationOptions: o('RevudaCouponGenerationOptions') },
  o('RevudaStringValueArray'),
) {}
export class CouponsGroupGetAction extends action('couponsgroup', 'get', { id: n }, o('RevudaCouponsGroup')) {}
export class CouponsGroupListAction extends action('couponsgroup', 'list', {}, o('RevudaCouponsGroupListResponse')) {}
export class CouponsGroupUpdateAction extends action(
  'couponsgroup',
  'update',
  { id: n, couponsGroup: o('RevudaCouponsGroup') },
  o('RevudaCouponsGroup'),
) {}
