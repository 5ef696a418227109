/*
 * Declares the requests that manage the rules of business modules, with the whole rule as the
 * answer to adding, reading and updating.
 */
import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class BusinessModuleRuleAddAction extends action(
  'businessmodulerule',
  'add',
  { businessModuleRule: o('RevudaBusinessModuleRule') },
  o('RevudaBusinessModuleRule'),
) {}
/**
 * Answers with `v`, so a caller gets no `b` result as from `AssetRuleDeleteAction`.
 */
export class BusinessModuleRuleDeleteAction extends action('businessmodulerule', 'delete', { id: n }, v) {}
export class BusinessModuleRuleGetAction extends action(
  'businessmodulerule',
  'get',
  { id: n },
  o('RevudaBusinessModuleRule'),
) {}
/**
 * Takes a filter but no pager.
 */
export class BusinessModuleRuleListAction extends action(
  'businessmodulerule',
  'list',
  { filter: o('RevudaBusinessModuleRuleFilter') },
  o('RevudaBusinessModuleRuleListResponse'),
) {}
export class BusinessModuleRuleUpdateAction extends action(
  'businessmodulerule',
  'update',
  { id: n, businessModuleRule: o('RevudaBusinessModuleRule') },
  o('RevudaBusinessModuleRule'),
) {}
