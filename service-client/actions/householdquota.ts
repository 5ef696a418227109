import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class HouseholdQuotaGetAction extends action('householdquota', 'get', {}, o('RevudaHouseholdQuota')) {}
