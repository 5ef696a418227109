/*
 * Declares householdpremiumservice list, which takes no parameters, so no household id.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class HouseholdPremiumServiceListAction extends action(
  'householdpremiumservice',
  'list',
  {},
  o('RevudaHouseholdPremiumServiceListResponse'),
) {}
