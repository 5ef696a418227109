/*
 * Declares add, delete, list and update for externalchannelprofile; the payload key is the shorter
 * externalChannel, though its type is RevudaExternalChannelProfile.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class ExternalChannelProfileAddAction extends action(
  'externalchannelprofile',
  'add',
  { externalChannel: o('RevudaExternalChannelProfile') },
  o('RevudaExternalChannelProfile'),
) {}
/**
 * The key is externalChannelId, as in update, not the plain id that delete takes in exporttask.ts.
 */
export class ExternalChannelProfileDeleteAction extends action(
  'externalchannelprofile',
  'delete',
  { externalChannelId: n },
  b,
) {}
export class ExternalChannelProfileListAction extends action(
  'externalchannelprofile',
  'list',
  { filter: o('RevudaExternalChannelProfileFilter') },
  o('RevudaExternalChannelProfileListResponse'),
) {}
export class ExternalChannelProfileUpdateAction extends action(
  'externalchannelprofile',
  'update',
  { externalChannelId: n, externalChannel: o('RevudaExternalChannelProfile') },
  o('RevudaExternalChannelProfile'),
) {}
