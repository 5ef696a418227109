import { a, b, e, m, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export class RevudaMediaImage extends type(RevudaObjectBase, {
  ratio: s,
  width: n,
  height: n,
  url: s,
  version: n,
  id: ro(s),
  isDefault: b,
  imageTypeId: n,
  imageTypeName: s,
}) {}
export class RevudaAssetFile extends type(RevudaObjectBase, { url: s }) {}
export class RevudaBusinessModuleDetails extends type(RevudaObjectBase, {
  businessModuleId: n,
  businessModuleType: e('RevudaTransactionType'),
}) {}

/** Some fields are misspelt on the wire and therefore here. */
export class RevudaMediaFile extends type(RevudaAssetFile, {
  assetId: n,
  id: ro(n),
  type: ro(s),
  typeId: n,
  altUrl: s,
  duration: n,
  externalId: s,
  altExternalId: s,
  fileSize: n,
  additionalData: s,
  altStreamingCode: s,
  alternativeCdnAdapaterProfileId: n,
  endDate: n,
  startDate: n,
  externalStoreId: s,
  isDefaultLanguage: b,
  language: s,
  orderNum: n,
  outputProtecationLevel: s,
  cdnAdapaterProfileId: n,
  status: b,
  catalogEndDate: n,
  opl: s,
  businessModuleDetails: o('RevudaBusinessModuleDetails'),
  labels: s,
}) {}
export class RevudaMediaFileFilter extends type(RevudaFilter, { assetIdEqual: n, idEqual: n }) {}
export class RevudaMediaFileListResponse extends type(RevudaListResponse, { objects: a('RevudaMediaFile') }) {}

export class RevudaDiscoveryMediaFile extends type(RevudaMediaFile, { isPlaybackable: b }) {}
export class RevudaPlaybackSource extends type(RevudaMediaFile, {
  format: s,
  protocols: s,
  drm: a('RevudaDrmPlaybackPluginData'),
  isTokenized: b,
  businessModuleId: ro(n),
  businessModuleType: ro(e('RevudaTransactionType')),
}) {}
export class RevudaPluginData extends type(RevudaObjectBase, {}) {}

export enum RevudaDrmSchemeName {
  customDrm = 'CUSTOM_DRM',
  fairplay = 'FAIRPLAY',
  playready = 'PLAYREADY',
  playreadyCenc = 'PLAYREADY_CENC',
  widevine = 'WIDEVINE',
  widevineCenc = 'WIDEVINE_CENC',
}
export class RevudaDrmPlaybackPluginData extends type(RevudaPluginData, {
  scheme: e('RevudaDrmSchemeName'),
  licenseURL: s,
  dynamicData: m('RevudaStringValue'),
}) {}
export class RevudaFairPlayPlaybackPluginData extends type(RevudaDrmPlaybackPluginData, { certificate: s }) {}
export class RevudaCustomDrmPlaybackPluginData extends type(RevudaDrmPlaybackPluginData, { data: s }) {}

export class RevudaMediaFileType extends type(RevudaObjectBase, { id: ro(n) }) {}
export class RevudaMediaFileTypeListResponse extends type(RevudaListResponse, { objects: a('RevudaMediaFileType') }) {}

export enum RevudaPlaybackContextType {
  catchup = 'CATCHUP',
  download = 'DOWNLOAD',
  playback = 'PLAYBACK',
  startOver = 'START_OVER',
  trailer = 'TRAILER',
}
export enum RevudaContextType {
  none = 'none',
  recording = 'recording',
}
export class RevudaPlaybackContextOptions extends type(RevudaObjectBase, {
  /** "https", "http" or "all". */
  mediaProtocol: s,
  /** "mpegdash", "applehttp" or "multicast". */
  streamerType: s,
  /** Comma-separated; every file of the asset if not given. */
  assetFileIds: s,
  adapterData: m('RevudaStringValue'),
  context: e('RevudaPlaybackContextType'),
  urlType: s,
}) {}
/** Why playback is refused, such as "NotEntitled" or "ConcurrencyLimitation". */
export class RevudaAccessControlMessage extends type(RevudaObjectBase, { message: s, code: s }) {}
/** A refusal has no sources, an action of the type "BLOCK", and its reason in `messages`. */
export class RevudaPlaybackContext extends type(RevudaObjectBase, {
  sources: a('RevudaPlaybackSource'),
  actions: a('RevudaRuleAction'),
  messages: a('RevudaAccessControlMessage'),
}) {}
export class RevudaAdsContext extends type(RevudaObjectBase, {}) {}
export class RevudaAssetFileContext extends type(RevudaObjectBase, {}) {}
export class RevudaLicensedUrl extends type(RevudaObjectBase, {}) {}
export class RevudaLicensedUrlBaseRequest extends type(RevudaObjectBase, {}) {}
export class RevudaLicensedUrlMediaRequest extends type(RevudaLicensedUrlBaseRequest, {}) {}
export class RevudaLicensedUrlEpgRequest extends type(RevudaLicensedUrlMediaRequest, {}) {}
export class RevudaLicensedUrlRecordingRequest extends type(RevudaLicensedUrlBaseRequest, {}) {}

register({
  RevudaMediaImage,
  RevudaAssetFile,
  RevudaBusinessModuleDetails,
  RevudaMediaFile,
  RevudaMediaFileFilter,
  RevudaMediaFileListResponse,
  RevudaDiscoveryMediaFile,
  RevudaPlaybackSource,
  RevudaPluginData,
  RevudaDrmPlaybackPluginData,
  RevudaFairPlayPlaybackPluginData,
  RevudaCustomDrmPlaybackPluginData,
  RevudaMediaFileType,
  RevudaMediaFileTypeListResponse,
  RevudaPlaybackContextOptions,
  RevudaAccessControlMessage,
  RevudaPlaybackContext,
  RevudaAdsContext,
  RevudaAssetFileContext,
  RevudaLicensedUrl,
  RevudaLicensedUrlBaseRequest,
  RevudaLicensedUrlMediaRequest,
  RevudaLicensedUrlEpgRequest,
  RevudaLicensedUrlRecordingRequest,
})
