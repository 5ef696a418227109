/*
 * Declares the adapter and profile objects of the service client, the filters for some of them and
 * the list responses that carry them. Each class is made by type, which puts its property table on
 * an intermediate class, and the closing register call gives it its name and its entry in
 * typesMappingStorage. A list response refers to its element class by a string, so the spelling of
 * that string alone ties the two together.
 */
import { a, m, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaCrudFilter, RevudaCrudObject, RevudaFilter, RevudaListResponse } from './common'

export class RevudaCDNAdapterProfile extends type(RevudaObjectBase, { id: ro(n), sharedSecret: ro(s) }) {}
export class RevudaCDNAdapterProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaCDNAdapterProfile'),
}) {}

/**
 * Refers to adapters by id; no profile object is nested in the settings.
 */
export class RevudaCDNPartnerSettings extends type(RevudaObjectBase, {
  defaultAdapterId: n,
  defaultRecordingAdapterId: n,
}) {}

export class RevudaCDVRAdapterProfile extends type(RevudaObjectBase, { id: ro(n), sharedSecret: ro(s) }) {}
export class RevudaCDVRAdapterProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaCDVRAdapterProfile'),
}) {}

export class RevudaDrmProfile extends type(RevudaObjectBase, { id: ro(n) }) {}
export class RevudaDrmProfileListResponse extends type(RevudaListResponse, { objects: a('RevudaDrmProfile') }) {}

export class RevudaEngagementAdapter extends type(RevudaObjectBase, { id: ro(n), sharedSecret: ro(s) }) {}
export class RevudaEngagementAdapterListResponse extends type(RevudaListResponse, {
  objects: a('RevudaEngagementAdapter'),
}) {}

/**
 * The adapter's own settings are under ossAdapterSettings here, while the SMS and SSO profiles
 * call theirs settings, so code for all three can't read one common key.
 */
export class RevudaOSSAdapterProfile extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  isActive: n,
  adapterUrl: s,
  ossAdapterSettings: m('RevudaStringValue'),
  externalIdentifier: s,
  sharedSecret: ro(s),
}) {}
export class RevudaOSSAdapterProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaOSSAdapterProfile'),
}) {}

export class RevudaPlaybackProfile extends type(RevudaObjectBase, { id: ro(n), sharedSecret: ro(s) }) {}
export class RevudaPlaybackProfileFilter extends type(RevudaFilter, { playbackProfileEqual: n }) {}
export class RevudaPlaybackProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPlaybackProfile'),
}) {}

export class RevudaRecommendationProfile extends type(RevudaObjectBase, { id: ro(n), sharedSecret: ro(s) }) {}
export class RevudaRecommendationProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaRecommendationProfile'),
}) {}

/**
 * Built on RevudaCrudObject, unlike the other profiles here, which extend RevudaObjectBase
 * directly.
 */
export class RevudaSmsAdapterProfile extends type(RevudaCrudObject, {
  id: ro(n),
  adapterUrl: s,
  sharedSecret: s,
  isActive: n,
  settings: m('RevudaStringValue'),
  externalIdentifier: s,
  name: s,
}) {}
/**
 * The empty table is needed: without it, a lookup of ownProperties would fall through to the table
 * of RevudaCrudFilter.
 */
export class RevudaSmsAdapterProfileFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaSmsAdapterProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSmsAdapterProfile'),
}) {}

export class RevudaSSOAdapterProfile extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  isActive: n,
  adapterUrl: s,
  settings: m('RevudaStringValue'),
  externalIdentifier: s,
  sharedSecret: s,
}) {}
export class RevudaSSOAdapterProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSSOAdapterProfile'),
}) {}

export class RevudaSSOAdapterProfileInvoke extends type(RevudaObjectBase, {
  adapterData: m('RevudaStringValue'),
  code: s,
  message: s,
}) {}

// The shorthand keys equal the class names in the source, and each key becomes the typeName. A
// class left out would get no entry in the storage, and its typeName would read as whatever its
// base carries.
register({
  RevudaCDNAdapterProfile,
  RevudaCDNAdapterProfileListResponse,
  RevudaCDNPartnerSettings,
  RevudaCDVRAdapterProfile,
  RevudaCDVRAdapterProfileListResponse,
  RevudaDrmProfile,
  RevudaDrmProfileListResponse,
  RevudaEngagementAdapter,
  RevudaEngagementAdapterListResponse,
  RevudaOSSAdapterProfile,
  RevudaOSSAdapterProfileListResponse,
  RevudaPlaybackProfile,
  RevudaPlaybackProfileFilter,
  RevudaPlaybackProfileListResponse,
  RevudaRecommendationProfile,
  RevudaRecommendationProfileListResponse,
  RevudaSmsAdapterProfile,
  RevudaSmsAdapterProfileFilter,
  RevudaSmsAdapterProfileListResponse,
  RevudaSSOAdapterProfile,
  RevudaSSOAdapterProfileListResponse,
  RevudaSSOAdapterProfileInvoke,
})
