import { a, b, e, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export enum RevudaImageObjectType {
  category = 'CATEGORY',
  channel = 'CHANNEL',
  imageType = 'IMAGE_TYPE',
  mediaAsset = 'MEDIA_ASSET',
  partner = 'PARTNER',
  programAsset = 'PROGRAM_ASSET',
  programGroup = 'PROGRAM_GROUP',
}
export class RevudaImage extends type(RevudaObjectBase, {
  id: ro(n),
  version: ro(s),
  imageTypeId: n,
  imageTypeName: s,
  imageObjectId: n,
  imageObjectType: e('RevudaImageObjectType'),
  status: ro(s),
  url: ro(s),
  contentId: ro(s),
  isDefault: ro(b),
}) {}
export class RevudaImageFilter extends type(RevudaFilter, {
  idIn: s,
  imageObjectIdEqual: n,
  imageObjectTypeEqual: e('RevudaImageObjectType'),
  isDefaultEqual: b,
  imageObjectIdIn: s,
}) {}
export class RevudaImageListResponse extends type(RevudaListResponse, { objects: a('RevudaImage') }) {}

export class RevudaImageType extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  systemName: s,
  ratioId: n,
  helpText: s,
  defaultImageId: n,
}) {}
export class RevudaImageTypeFilter extends type(RevudaFilter, { idIn: s, ratioIdIn: s }) {}
export class RevudaImageTypeListResponse extends type(RevudaListResponse, { objects: a('RevudaImageType') }) {}

export class RevudaRatio extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  height: n,
  width: n,
  precisionPrecentage: n,
}) {}
export class RevudaRatioListResponse extends type(RevudaListResponse, { objects: a('RevudaRatio') }) {}

export class RevudaContentResource extends type(RevudaObjectBase, {}) {}
export class RevudaUrlResource extends type(RevudaContentResource, { url: s }) {}
export class RevudaUploadedFileTokenResource extends type(RevudaContentResource, { token: s }) {}

register({
  RevudaImage,
  RevudaImageFilter,
  RevudaImageListResponse,
  RevudaImageType,
  RevudaImageTypeFilter,
  RevudaImageTypeListResponse,
  RevudaRatio,
  RevudaRatioListResponse,
  RevudaContentResource,
  RevudaUrlResource,
  RevudaUploadedFileTokenResource,
})
