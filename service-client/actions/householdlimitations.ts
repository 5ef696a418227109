/*
 * Declares the householdlimitations actions; the identifier key is not uniform: get uses id,
 * delete uses householdLimitationsId, and isUsed and update use dlmId.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class HouseholdLimitationsAddAction extends action(
  'householdlimitations',
  'add',
  { householdLimitations: o('RevudaHouseholdLimitations') },
  o('RevudaHouseholdLimitations'),
) {}
export class HouseholdLimitationsDeleteAction extends action(
  'householdlimitations',
  'delete',
  { householdLimitationsId: n },
  b,
) {}
export class HouseholdLimitationsGetAction extends action(
  'householdlimitations',
  'get',
  { id: n },
  o('RevudaHouseholdLimitations'),
) {}
export class HouseholdLimitationsIsUsedAction extends action('householdlimitations', 'isUsed', { dlmId: n }, b) {}
export class HouseholdLimitationsListAction extends action(
  'householdlimitations',
  'list',
  {},
  o('RevudaHouseholdLimitationsListResponse'),
) {}
/**
 * The payload key is the singular householdLimitation, while add uses householdLimitations; the
 * type is the same in both.
 */
export class HouseholdLimitationsUpdateAction extends action(
  'householdlimitations',
  'update',
  { dlmId: n, householdLimitation: o('RevudaHouseholdLimitations') },
  o('RevudaHouseholdLimitations'),
) {}
