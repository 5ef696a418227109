/*
 * Models what can accompany a request: response profiles, request configuration and conditions for
 * skipping. A detached profile can hold further profiles of its own kind, which works because it
 * names itself by string.
 */
import { a, e, o, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { requestOptions } from '../core/RevudaRequestOptions'
import { register, type } from '../core/type'
import { RevudaRelatedObjectFilter } from './common'

export class RevudaBaseResponseProfile extends type(RevudaObjectBase, {}) {}
/** A related list to attach to each object of the reply: it comes back in `relatedObjects` under `name`. */
export class RevudaDetachedResponseProfile extends type(RevudaBaseResponseProfile, {
  name: s,
  filter: o('RevudaRelatedObjectFilter'),
  relatedProfiles: a('RevudaDetachedResponseProfile'),
}) {}
/** `retrievedProperties` names the fields to return, joined by commas. */
export class RevudaOnDemandResponseProfile extends type(RevudaDetachedResponseProfile, { retrievedProperties: s }) {}
/**
 * Descends from the related object filter, not from a response profile, so it belongs in a
 * profile's `filter` slot.
 */
export class RevudaAddDefaultIfEmptyResponseProfile extends type(RevudaRelatedObjectFilter, {}) {}
/**
 * Takes its fields from the imported `requestOptions`, so an option is added or removed there.
 */
export class RevudaRequestConfiguration extends type(RevudaObjectBase, requestOptions) {}
export class RevudaSkipCondition extends type(RevudaObjectBase, {}) {}

export enum RevudaSkipOptions {
  any = 'Any',
  no = 'No',
  previous = 'Previous',
}
/**
 * Of the concrete skip conditions, this one uses `RevudaSkipOptions`, while property conditions
 * form a separate branch.
 */
export class RevudaSkipOnErrorCondition extends type(RevudaSkipCondition, { condition: e('RevudaSkipOptions') }) {}

export enum RevudaSkipOperators {
  equal = 'Equal',
  greaterthan = 'GreaterThan',
  lessthan = 'LessThan',
  unequal = 'UnEqual',
}
export class RevudaPropertySkipCondition extends type(RevudaSkipCondition, {}) {}

/**
 * The values are capitalised, so 'Avg' matches but 'avg' doesn't.
 */
export enum RevudaAggregationType {
  avg = 'Avg',
  count = 'Count',
  sum = 'Sum',
}
/**
 * A property condition narrowed to an aggregate: it adds average, count or sum.
 */
export class RevudaAggregatedPropertySkipCondition extends type(RevudaPropertySkipCondition, {
  aggregationType: e('RevudaAggregationType'),
}) {}

register({
  RevudaBaseResponseProfile,
  RevudaDetachedResponseProfile,
  RevudaOnDemandResponseProfile,
  RevudaAddDefaultIfEmptyResponseProfile,
  RevudaRequestConfiguration,
  RevudaSkipCondition,
  RevudaSkipOnErrorCondition,
  RevudaPropertySkipCondition,
  RevudaAggregatedPropertySkipCondition,
})
