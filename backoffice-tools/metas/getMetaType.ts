/*
 * Turns a plain value into the service's typed value object for a meta. The system name leads to a
 * definition, its data type to a wrapper class, and the value is put into a new instance.
 */
import {
  RevudaBooleanValue,
  RevudaDoubleValue,
  RevudaLongValue,
  RevudaMetaDataType,
  RevudaMultilingualStringValue,
  RevudaStringValue,
  type RevudaValue,
} from '../../service-client'
import { stringToTranslationToken } from '../common/stringToTranslationToken'
import { findDefinition, type MetaTable } from './MetaDefinition'
import { ALL_QEL_METAS } from './metaTables'

const WRAPPERS: Partial<Record<RevudaMetaDataType, new () => RevudaValue>> = {
  [RevudaMetaDataType.boolean]: RevudaBooleanValue,
  [RevudaMetaDataType.date]: RevudaLongValue,
  [RevudaMetaDataType.number]: RevudaDoubleValue,
  [RevudaMetaDataType.string]: RevudaStringValue,
}

/** The value in the wrapper of the meta's data type. Undefined for an unknown meta and for related entities. */
export const getMetaType = (
  systemName: string,
  value: unknown,
  extraMetas: MetaTable = {},
): RevudaValue | undefined => {
  // The tools' own table comes first, so extraMetas can add names but can't change the type of a
  // known one.
  const dataType = (findDefinition(ALL_QEL_METAS, systemName) ?? findDefinition(extraMetas, systemName))?.dataType
  if (dataType === RevudaMetaDataType.multilingualString)
    return new RevudaMultilingualStringValue({ multilingualValue: [stringToTranslationToken(String(value))] })
  const Wrapper = dataType && WRAPPERS[dataType]
  // Nothing is converted here: the text '7' for a number meta is assigned as a text.
  return Wrapper && Object.assign(new Wrapper(), { value })
}
