import { AdditionalSearchKey, SearchKeys } from '../../foundation/constants/assets'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { addWsql } from '../../foundation/wsql/addWsql'
import { quote } from '../../foundation/wsql/quote'

interface TextSearch {
  searchString?: string
  /** Values of `SearchKeys`. */
  searchAttributes: string | readonly string[]
  wSql: string
  /** Leaves out the providers that the viewer can't watch. */
  providerWsql: string
}

const toTerms = (attribute: string, text: string) => {
  const fields: string[] =
    attribute === SearchKeys.original_name ? [attribute, AdditionalSearchKey.original_name] : [attribute]
  return fields.map(field => `${field}^'${text}' `).join('')
}

/** The query of a search by text. */
export const getAggregatedWsql = ({ searchString = '', searchAttributes, wSql, providerWsql }: TextSearch) => {
  const text = quote(searchString)
  const terms = [searchAttributes].flat().map(attribute => toTerms(attribute, text))
  return `(and (and (or ${terms.join(' ')}) ${wSql}) ${providerWsql})`
}

interface PersonSearch {
  searchString?: string
  assetTypes: DmsRecord['mediaTypes']
  wSql: string
}

/** The query of a search for people. */
export const getAggregatedWsqlForPersons = ({ searchString = '', assetTypes, wSql }: PersonSearch) =>
  addWsql(`(and name^'${quote(searchString)}' asset_type='${quote(assetTypes.Person ?? '')}')`, wSql)
