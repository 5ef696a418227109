import { type RevudaMetaDataType, RevudaStringValue } from '../../service-client'

/** One setting that a node of the category tree can carry. */
export interface MetaDefinition {
  /** The display name. */
  name: string
  dataType: RevudaMetaDataType
  multipleValue?: boolean
  features?: readonly string[]
  /** Shown to whoever edits the meta. */
  helpText?: string
  /** The values of an enumeration. */
  tags?: readonly string[]
  dynamicData?: Readonly<Record<string, string | number | boolean>>
  isProtected?: boolean
}

/** By system name. */
export type MetaTable = Readonly<Record<string, MetaDefinition>>

export const findDefinition = (table: MetaTable, systemName = '') =>
  Object.hasOwn(table, systemName) ? table[systemName] : undefined

/** The service keeps all dynamic data as text. */
export const toDynamicData = (values: NonNullable<MetaDefinition['dynamicData']>) =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, new RevudaStringValue({ value: String(value) })]),
  )
