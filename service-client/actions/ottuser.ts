import { action } from '../core/action'
import { b, m, n, o, s, v } from '../core/properties'

export class OttUserActivateAction extends action(
  'ottuser',
  'activate',
  { partnerId: n, username: s, activationToken: s },
  o('RevudaOTTUser'),
) {}
export class OttUserAddRoleAction extends action('ottuser', 'addRole', { roleId: n }, b) {}
export class OttUserAnonymousLoginAction extends action(
  'ottuser',
  'anonymousLogin',
  { partnerId: n, udid: s },
  o('RevudaLoginSession'),
) {}
export class OttUserDeleteAction extends action('ottuser', 'delete', {}, b) {}
export class OttUserDeleteDynamicDataAction extends action('ottuser', 'deleteDynamicData', { key: s }, b) {}
export class OttUserGetAction extends action('ottuser', 'get', {}, o('RevudaOTTUser')) {}
export class OttUserGetEncryptedUserIdAction extends action(
  'ottuser',
  'getEncryptedUserId',
  {},
  o('RevudaStringValue'),
) {}
export class OttUserListAction extends action(
  'ottuser',
  'list',
  { filter: o('RevudaOTTUserFilter') },
  o('RevudaOTTUserListResponse'),
) {}
export class OttUserLoginAction extends action(
  'ottuser',
  'login',
  { partnerId: n, username: s, password: s, extraParams: m('RevudaStringValue'), udid: s },
  o('RevudaLoginResponse'),
) {}
export class OttUserLoginWithPinAction extends action(
  'ottuser',
  'loginWithPin',
  { partnerId: n, pin: s, udid: s, secret: s, extraParams: m('RevudaStringValue') },
  o('RevudaLoginResponse'),
) {}
export class OttUserLogoutAction extends action('ottuser', 'logout', { adapterData: m('RevudaStringValue') }, b) {}
export class OttUserRegisterAction extends action(
  'ottuser',
  'register',
  { partnerId: n, user: o('RevudaOTTUser'), password: s },
  o('RevudaOTTUser'),
) {}
export class OttUserResendActivationTokenAction extends action(
  'ottuser',
  'resendActivationToken',
  { partnerId: n, username: s },
  b,
) {}
export class OttUserResetPasswordAction extends action(
  'ottuser',
  'resetPassword',
  { partnerId: n, username: s, templateName: s },
  b,
) {}
export class OttUserSetInitialPasswordAction extends action(
  'ottuser',
  'setInitialPassword',
  { partnerId: n, token: s, password: s },
  o('RevudaOTTUser'),
) {}
export class OttUserUpdateAction extends action(
  'ottuser',
  'update',
  { user: o('RevudaOTTUser'), id: s },
  o('RevudaOTTUser'),
) {}
export class OttUserUpdateDynamicDataAction extends action(
  'ottuser',
  'updateDynamicData',
  { key: s, value: o('RevudaStringValue') },
  o('RevudaOTTUserDynamicData'),
) {}
export class OttUserUpdateLoginDataAction extends action(
  'ottuser',
  'updateLoginData',
  { username: s, oldPassword: s, newPassword: s },
  b,
) {}
export class OttUserUpdatePasswordAction extends action('ottuser', 'updatePassword', { userId: n, password: s }, v) {}
export class OttUserUpsertDynamicDataAction extends action(
  'ottuser',
  'upsertDynamicData',
  { key: s, value: o('RevudaStringValue') },
  o('RevudaDynamicData'),
) {}
