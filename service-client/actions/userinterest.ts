import { action } from '../core/action'
import { b, n, o, s, v } from '../core/properties'

export class UserInterestAddAction extends action(
  'userinterest',
  'add',
  { userInterest: o('RevudaUserInterest') },
  o('RevudaUserInterest'),
) {}
export class UserInterestDeleteAction extends action('userinterest', 'delete', { id: s }, b) {}
export class UserInterestDeleteWithTokenAction extends action(
  'userinterest',
  'deleteWithToken',
  { id: s, token: s, partnerId: n },
  v,
) {}
export class UserInterestListAction extends action('userinterest', 'list', {}, o('RevudaUserInterestListResponse')) {}
