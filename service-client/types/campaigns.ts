/*
 * Describes campaigns, the filters that select them and the list response that carries them.
 * RevudaTriggerCampaign extends the general campaign, and the search filters branch in the same
 * way. The register call at the end names the classes, which matters most for the filters without
 * properties, since nothing but the class tells them apart.
 */
import { a, e, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaCrudFilter, RevudaCrudObject, RevudaListResponse } from './common'

export enum RevudaObjectState {
  active = 'ACTIVE',
  archive = 'ARCHIVE',
  inactive = 'INACTIVE',
}
export class RevudaPromotion extends type(RevudaObjectBase, {}) {}

export class RevudaCampaign extends type(RevudaCrudObject, {
  id: ro(n),
  createDate: ro(n),
  updateDate: ro(n),
  startDate: n,
  endDate: n,
  name: s,
  systemName: s,
  description: s,
  state: ro(e('RevudaObjectState')),
  promotion: o('RevudaPromotion'),
  message: s,
  collectionIdIn: s,
}) {}
export class RevudaCampaignFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaCampaignIdInFilter extends type(RevudaCampaignFilter, { idIn: s }) {}
export class RevudaCampaignSearchFilter extends type(RevudaCampaignFilter, {}) {}
export class RevudaBatchCampaignSearchFilter extends type(RevudaCampaignSearchFilter, {}) {}
export class RevudaCampaignListResponse extends type(RevudaListResponse, { objects: a('RevudaCampaign') }) {}

export enum RevudaApiService {
  householdDevice = 'HOUSEHOLD_DEVICE',
}
export enum RevudaApiAction {
  add = 'ADD',
}
/**
 * Has the twelve properties of RevudaCampaign and three more. As both enums have a single member,
 * HOUSEHOLD_DEVICE with ADD is the one trigger that can be expressed.
 */
export class RevudaTriggerCampaign extends type(RevudaCampaign, {
  service: e('RevudaApiService'),
  action: e('RevudaApiAction'),
  triggerConditions: a('RevudaCondition'),
}) {}
export class RevudaTriggerCampaignSearchFilter extends type(RevudaCampaignSearchFilter, {}) {}

register({
  RevudaPromotion,
  RevudaCampaign,
  RevudaCampaignFilter,
  RevudaCampaignIdInFilter,
  RevudaCampaignSearchFilter,
  RevudaBatchCampaignSearchFilter,
  RevudaCampaignListResponse,
  RevudaTriggerCampaign,
  RevudaTriggerCampaignSearchFilter,
})
