/*
 * Declares six engagementadapter actions; get, delete and generateSharedSecret take just an id,
 * while update takes the id and the new object as separate parameters.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class EngagementAdapterAddAction extends action(
  'engagementadapter',
  'add',
  { engagementAdapter: o('RevudaEngagementAdapter') },
  o('RevudaEngagementAdapter'),
) {}
export class EngagementAdapterDeleteAction extends action('engagementadapter', 'delete', { id: n }, b) {}
/**
 * The declared result is a whole RevudaEngagementAdapter, not a bare secret, so callers have to
 * read what they need from the adapter.
 */
export class EngagementAdapterGenerateSharedSecretAction extends action(
  'engagementadapter',
  'generateSharedSecret',
  { id: n },
  o('RevudaEngagementAdapter'),
) {}
export class EngagementAdapterGetAction extends action(
  'engagementadapter',
  'get',
  { id: n },
  o('RevudaEngagementAdapter'),
) {}
export class EngagementAdapterListAction extends action(
  'engagementadapter',
  'list',
  {},
  o('RevudaEngagementAdapterListResponse'),
) {}
export class EngagementAdapterUpdateAction extends action(
  'engagementadapter',
  'update',
  { id: n, engagementAdapter: o('RevudaEngagementAdapter') },
  o('RevudaEngagementAdapter'),
) {}
