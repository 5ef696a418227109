/*
 * Declares the requests that manage channels and list them page by page.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class ChannelAddAction extends action('channel', 'add', { channel: o('RevudaChannel') }, o('RevudaChannel')) {}
/**
 * Takes `channelId`, where the get and update requests take `id`.
 */
export class ChannelDeleteAction extends action('channel', 'delete', { channelId: n }, b) {}
export class ChannelGetAction extends action('channel', 'get', { id: n }, o('RevudaChannel')) {}
/**
 * The filter is a `RevudaChannelsBaseFilter`, with the plural in its name.
 */
export class ChannelListAction extends action(
  'channel',
  'list',
  { filter: o('RevudaChannelsBaseFilter'), pager: o('RevudaFilterPager') },
  o('RevudaChannelListResponse'),
) {}
export class ChannelUpdateAction extends action(
  'channel',
  'update',
  { id: n, channel: o('RevudaChannel') },
  o('RevudaChannel'),
) {}
