import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class PasswordPolicyAddAction extends action(
  'passwordpolicy',
  'add',
  { objectToAdd: o('RevudaPasswordPolicy') },
  o('RevudaPasswordPolicy'),
) {}
export class PasswordPolicyUpdateAction extends action(
  'passwordpolicy',
  'update',
  { id: n, objectToUpdate: o('RevudaPasswordPolicy') },
  o('RevudaPasswordPolicy'),
) {}
export class PasswordPolicyDeleteAction extends action('passwordpolicy', 'delete', { id: n }, v) {}
export class PasswordPolicyListAction extends action(
  'passwordpolicy',
  'list',
  { filter: o('RevudaPasswordPolicyFilter') },
  o('RevudaPasswordPolicyListResponse'),
) {}
