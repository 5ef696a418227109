import { a, e, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export enum RevudaSocialNetwork {
  facebook = 'facebook',
}
export enum RevudaSocialPlatform {
  facebook = 'FACEBOOK',
  inApp = 'IN_APP',
  twitter = 'TWITTER',
}
export enum RevudaSocialActionType {
  like = 'LIKE',
  rate = 'RATE',
  share = 'SHARE',
  watch = 'WATCH',
}
export class RevudaSocialAction extends type(RevudaObjectBase, {
  id: ro(s),
  actionType: e('RevudaSocialActionType'),
  assetId: n,
  assetType: e('RevudaAssetType'),
}) {}
export class RevudaSocialActionFilter extends type(RevudaFilter, {}) {}
export class RevudaSocialActionListResponse extends type(RevudaListResponse, { objects: a('RevudaSocialAction') }) {}

export class RevudaSocialActionRate extends type(RevudaSocialAction, { rate: n }) {}
export class RevudaNetworkActionStatus extends type(RevudaObjectBase, {
  status: s,
  network: e('RevudaSocialNetwork'),
}) {}
export class RevudaUserSocialActionResponse extends type(RevudaObjectBase, {
  socialAction: o('RevudaSocialAction'),
  failureStatuses: a('RevudaNetworkActionStatus'),
}) {}

export class RevudaSocialComment extends type(RevudaObjectBase, { header: s, text: s, createDate: n, writer: s }) {}
export class RevudaSocialCommentFilter extends type(RevudaFilter, {
  assetIdEqual: n,
  assetTypeEqual: e('RevudaAssetType'),
  socialPlatformEqual: e('RevudaSocialPlatform'),
  createDateGreaterThan: n,
}) {}
export class RevudaSocialCommentListResponse extends type(RevudaListResponse, { objects: a('RevudaSocialComment') }) {}

export class RevudaSocialNetworkComment extends type(RevudaSocialComment, { likeCounter: s, authorImageUrl: s }) {}
export class RevudaTwitterTwit extends type(RevudaSocialNetworkComment, {}) {}
export class RevudaFacebookPost extends type(RevudaSocialNetworkComment, {
  comments: a('RevudaSocialNetworkComment'),
  link: s,
}) {}

export class RevudaAssetComment extends type(RevudaSocialComment, {
  id: n,
  assetId: n,
  assetType: e('RevudaAssetType'),
  subHeader: s,
}) {}
export class RevudaAssetCommentFilter extends type(RevudaFilter, {
  assetIdEqual: n,
  assetTypeEqual: e('RevudaAssetType'),
}) {}
export class RevudaAssetCommentListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetComment') }) {}

export class RevudaSocialFriendActivity extends type(RevudaObjectBase, {
  userFullName: s,
  userPictureUrl: s,
  socialAction: o('RevudaSocialAction'),
}) {}
export class RevudaSocialFriendActivityFilter extends type(RevudaFilter, {
  assetIdEqual: n,
  assetTypeEqual: e('RevudaAssetType'),
  actionTypeIn: s,
}) {}
export class RevudaSocialFriendActivityListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSocialFriendActivity'),
}) {}

export class RevudaSocial extends type(RevudaObjectBase, {}) {}
export class RevudaSocialConfig extends type(RevudaObjectBase, {}) {}

register({
  RevudaSocialAction,
  RevudaSocialActionFilter,
  RevudaSocialActionListResponse,
  RevudaSocialActionRate,
  RevudaNetworkActionStatus,
  RevudaUserSocialActionResponse,
  RevudaSocialComment,
  RevudaSocialCommentFilter,
  RevudaSocialCommentListResponse,
  RevudaSocialNetworkComment,
  RevudaTwitterTwit,
  RevudaFacebookPost,
  RevudaAssetComment,
  RevudaAssetCommentFilter,
  RevudaAssetCommentListResponse,
  RevudaSocialFriendActivity,
  RevudaSocialFriendActivityFilter,
  RevudaSocialFriendActivityListResponse,
  RevudaSocial,
  RevudaSocialConfig,
})
