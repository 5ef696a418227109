/*
 * Declares householdquota get, which takes no household id.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class HouseholdQuotaGetAction extends action('householdquota', 'get', {}, o('RevudaHouseholdQuota')) {}
