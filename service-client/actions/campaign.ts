/*
 * Declares the requests that manage campaigns. The campaign travels as `objectToAdd` or
 * `objectToUpdate`, not under the name of its service.
 */
import { action } from '../core/action'
import { e, n, o, v } from '../core/properties'

export class CampaignAddAction extends action(
  'campaign',
  'add',
  { objectToAdd: o('RevudaCampaign') },
  o('RevudaCampaign'),
) {}
export class CampaignUpdateAction extends action(
  'campaign',
  'update',
  { id: n, objectToUpdate: o('RevudaCampaign') },
  o('RevudaCampaign'),
) {}
export class CampaignDeleteAction extends action('campaign', 'delete', { id: n }, v) {}
export class CampaignListAction extends action(
  'campaign',
  'list',
  { filter: o('RevudaCampaignFilter'), pager: o('RevudaFilterPager') },
  o('RevudaCampaignListResponse'),
) {}
/**
 * Takes `campaignId`, where the update and delete requests take `id`, and answers with `v` instead
 * of the changed campaign.
 */
export class CampaignSetStateAction extends action(
  'campaign',
  'setState',
  { campaignId: n, newState: e('RevudaObjectState') },
  v,
) {}
