import { action } from '../core/action'
import { e, n, o, s } from '../core/properties'

export class SocialGetAction extends action('social', 'get', { type: e('RevudaSocialNetwork') }, o('RevudaSocial')) {}
export class SocialGetByTokenAction extends action(
  'social',
  'getByToken',
  { partnerId: n, token: s, type: e('RevudaSocialNetwork') },
  o('RevudaSocial'),
) {}
export class SocialGetConfigurationAction extends action(
  'social',
  'getConfiguration',
  { type: e('RevudaSocialNetwork'), partnerId: n },
  o('RevudaSocialConfig'),
) {}
export class SocialLoginAction extends action(
  'social',
  'login',
  { partnerId: n, token: s, type: e('RevudaSocialNetwork'), udid: s },
  o('RevudaLoginResponse'),
) {}
export class SocialMergeAction extends action(
  'social',
  'merge',
  { token: s, type: e('RevudaSocialNetwork') },
  o('RevudaSocial'),
) {}
export class SocialRegisterAction extends action(
  'social',
  'register',
  { partnerId: n, token: s, type: e('RevudaSocialNetwork'), email: s },
  o('RevudaSocial'),
) {}
export class SocialUnmergeAction extends action(
  'social',
  'unmerge',
  { type: e('RevudaSocialNetwork') },
  o('RevudaSocial'),
) {}
export class SocialUpdateConfigurationAction extends action(
  'social',
  'UpdateConfiguration',
  { configuration: o('RevudaSocialConfig') },
  o('RevudaSocialConfig'),
) {}
