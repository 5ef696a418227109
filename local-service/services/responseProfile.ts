import type { ResponseProfile } from '../server/ServiceActions'
import { wireObject } from '../server/wireObject'
import type { WireObject } from '../wire'

/** Leaves only the fields that the caller wants, and adds the size of the object's group where it is asked for. */
export const applyProfile = (object: WireObject, profile: ResponseProfile | undefined, groupSize = 1): WireObject => {
  if (!profile) return object
  const names = profile.retrievedProperties?.split(',').map(name => name.trim())
  const shown = names
    ? Object.fromEntries(names.flatMap(name => (Object.hasOwn(object, name) ? [[name, object[name]]] : [])))
    : object
  const related = (profile.relatedProfiles ?? [])
    .filter(({ filter }) => filter?.objectType === 'RevudaAggregationCountFilter')
    .map(({ name = '' }) => [name, wireObject('RevudaListResponse', { totalCount: groupSize })])
  return {
    ...shown,
    objectType: object.objectType,
    ...(related.length && { relatedObjects: Object.fromEntries(related) }),
  }
}
