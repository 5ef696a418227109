/*
 * Models the lookup data for countries, currencies, languages and durations, each with a list
 * response and, except for durations, a filter.
 */
import { a, b, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

/**
 * Holds its currency and languages as codes, not as nested `RevudaCurrency` or `RevudaLanguage`
 * objects.
 */
export class RevudaCountry extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  code: s,
  mainLanguageCode: s,
  languagesCode: s,
  currency: s,
  currencySign: s,
  vatPercent: n,
  timeZoneId: s,
}) {}
export class RevudaCountryFilter extends type(RevudaFilter, {}) {}
export class RevudaCountryListResponse extends type(RevudaListResponse, { objects: a('RevudaCountry') }) {}

/**
 * Has no id; the code is its only declared field and the one that the filter's `codeIn` refers to.
 */
export class RevudaCurrency extends type(RevudaObjectBase, { code: s }) {}
export class RevudaCurrencyFilter extends type(RevudaFilter, { codeIn: s, excludePartner: b }) {}
export class RevudaCurrencyListResponse extends type(RevudaListResponse, { objects: a('RevudaCurrency') }) {}

export class RevudaLanguage extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  systemName: s,
  code: s,
  direction: s,
  isDefault: b,
}) {}
/**
 * Declares the same two fields as the currency filter but isn't related to it, so a change to one
 * doesn't reach the other.
 */
export class RevudaLanguageFilter extends type(RevudaFilter, { codeIn: s, excludePartner: b }) {}
export class RevudaLanguageListResponse extends type(RevudaListResponse, { objects: a('RevudaLanguage') }) {}

/**
 * Declares no fields beyond the base, yet needs its own class as the list's element type.
 */
export class RevudaDuration extends type(RevudaObjectBase, {}) {}
export class RevudaDurationListResponse extends type(RevudaListResponse, { objects: a('RevudaDuration') }) {}

register({
  RevudaCountry,
  RevudaCountryFilter,
  RevudaCountryListResponse,
  RevudaCurrency,
  RevudaCurrencyFilter,
  RevudaCurrencyListResponse,
  RevudaLanguage,
  RevudaLanguageFilter,
  RevudaLanguageListResponse,
  RevudaDuration,
  RevudaDurationListResponse,
})
