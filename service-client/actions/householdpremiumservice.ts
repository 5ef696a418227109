import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class HouseholdPremiumServiceListAction extends action(
  'householdpremiumservice',
  'list',
  {},
  o('RevudaHouseholdPremiumServiceListResponse'),
) {}
