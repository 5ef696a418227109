import { action } from '../core/action'
import { b, n, o, s } from '../core/properties'

export class LineupGetAction extends action(
  'lineup',
  'get',
  { pageIndex: n, pageSize: n },
  o('RevudaLineupChannelAssetListResponse'),
) {}
export class LineupSendUpdatedNotificationAction extends action(
  'lineup',
  'sendUpdatedNotification',
  { regionIds: s },
  b,
) {}
