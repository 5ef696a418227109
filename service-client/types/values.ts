import { a, b, m, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'

export class RevudaValue extends type(RevudaObjectBase, { description: s }) {}
export class RevudaIntegerValue extends type(RevudaValue, { value: n }) {}
export class RevudaBooleanValue extends type(RevudaValue, { value: b }) {}
export class RevudaStringValue extends type(RevudaValue, { value: s }) {}
export class RevudaDoubleValue extends type(RevudaValue, { value: n }) {}
export class RevudaLongValue extends type(RevudaValue, { value: n }) {}
export class RevudaTranslationToken extends type(RevudaObjectBase, { language: s, value: s }) {}
/** The service fills `value`; to send a text, fill `multilingualValue`. */
export class RevudaMultilingualStringValue extends type(RevudaValue, {
  value: ro(s),
  multilingualValue: a('RevudaTranslationToken'),
}) {}
export class RevudaMultilingualStringValueArray extends type(RevudaObjectBase, {
  objects: a('RevudaMultilingualStringValue'),
}) {}
export class RevudaStringValueArray extends type(RevudaObjectBase, { objects: a('RevudaStringValue') }) {}
export class RevudaKeyValue extends type(RevudaObjectBase, { key: s, value: s }) {}
export class RevudaDynamicData extends type(RevudaObjectBase, { key: s, value: o('RevudaValue') }) {}
export class RevudaMessage extends type(RevudaObjectBase, { code: n, message: s, args: m('RevudaStringValue') }) {}
export class RevudaActionResult extends type(RevudaObjectBase, {}) {}

register({
  RevudaValue,
  RevudaIntegerValue,
  RevudaBooleanValue,
  RevudaStringValue,
  RevudaDoubleValue,
  RevudaLongValue,
  RevudaTranslationToken,
  RevudaMultilingualStringValue,
  RevudaMultilingualStringValueArray,
  RevudaStringValueArray,
  RevudaKeyValue,
  RevudaDynamicData,
  RevudaMessage,
  RevudaActionResult,
})
