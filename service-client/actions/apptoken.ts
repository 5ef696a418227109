/*
 * Declares the requests that manage application tokens and start a session with one.
 */
import { action } from '../core/action'
import { b, n, o, s } from '../core/properties'

export class AppTokenAddAction extends action(
  'apptoken',
  'add',
  { appToken: o('RevudaAppToken') },
  o('RevudaAppToken'),
) {}
/**
 * The `id` of a token is declared with `s`, not with `n` as in `announcement`.
 */
export class AppTokenDeleteAction extends action('apptoken', 'delete', { id: s }, b) {}
export class AppTokenGetAction extends action('apptoken', 'get', { id: s }, o('RevudaAppToken')) {}
export class AppTokenStartSessionAction extends action(
  'apptoken',
  'startSession',
  { id: s, tokenHash: s, userId: s, expiry: n, udid: s },
  o('RevudaSessionInfo'),
) {}
