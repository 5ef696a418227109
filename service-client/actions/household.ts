/*
 * Declares the household actions; delete, get and purge take an id, while resume, suspend,
 * resetFrequency and update have no id parameter.
 */
import { action } from '../core/action'
import { b, e, n, o } from '../core/properties'

export class HouseholdAddAction extends action(
  'household',
  'add',
  { household: o('RevudaHousehold') },
  o('RevudaHousehold'),
) {}
export class HouseholdDeleteAction extends action('household', 'delete', { id: n }, b) {}
export class HouseholdGetAction extends action('household', 'get', { id: n }, o('RevudaHousehold')) {}
export class HouseholdListAction extends action(
  'household',
  'list',
  { filter: o('RevudaHouseholdFilter'), pager: o('RevudaFilterPager') },
  o('RevudaHouseholdListResponse'),
) {}
export class HouseholdPurgeAction extends action('household', 'purge', { id: n }, b) {}
/**
 * Results in a RevudaHousehold, unlike purge, resume and suspend, which result in b.
 */
export class HouseholdResetFrequencyAction extends action(
  'household',
  'resetFrequency',
  { frequencyType: e('RevudaHouseholdFrequencyType') },
  o('RevudaHousehold'),
) {}
export class HouseholdResumeAction extends action('household', 'resume', {}, b) {}
/**
 * The one parameter is roleId, so the number passed here is not a household id.
 */
export class HouseholdSuspendAction extends action('household', 'suspend', { roleId: n }, b) {}
export class HouseholdUpdateAction extends action(
  'household',
  'update',
  { household: o('RevudaHousehold') },
  o('RevudaHousehold'),
) {}
