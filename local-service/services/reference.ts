/*
 * Answers list requests for four sets of reference data: picture ratios, image types, languages
 * and device brands. The data comes from constants, so no action here reads the household or
 * changes any state. Each list is sent with UNPAGED, and wireObject wraps each entry under its own
 * type name. Only the languages can be filtered, and only the brand names depend on the caller's
 * language.
 */
import { IMAGE_TYPES, RATIOS } from '../catalogue/mediaTypes'
import { translate } from '../operator/germanNames'
import { splitList } from '../server/params'
import type { ServiceActions } from '../server/ServiceActions'
import { UNPAGED, wireList, wireObject } from '../server/wireObject'

export const ratio: ServiceActions = {
  list: () => wireList('RevudaRatioListResponse', [...RATIOS], UNPAGED, ratio => wireObject('RevudaRatio', ratio)),
}

export const imagetype: ServiceActions = {
  // The name is set after the spread, so systemName wins over a name that the type may already
  // have.
  list: () =>
    wireList('RevudaImageTypeListResponse', [...IMAGE_TYPES], UNPAGED, type =>
      wireObject('RevudaImageType', { ...type, name: type.systemName }),
    ),
}

/** Some codes, such as "frn", are the service's own and not ISO codes. */
const LANGUAGES = [
  { id: 1, name: 'English', code: 'eng', direction: 'ltr', isDefault: true },
  { id: 2, name: 'German', code: 'de', direction: 'ltr', isDefault: false },
  { id: 3, name: 'French', code: 'frn', direction: 'ltr', isDefault: false },
  { id: 4, name: 'Spanish', code: 'spa', direction: 'ltr', isDefault: false },
]

export const language: ServiceActions = {
  list: ({ filter }: { filter?: { codeIn?: string } }) => {
    const codes = splitList(filter?.codeIn)
    // No codes means the whole table. The codes "de" and "xyz" give German alone, because unknown
    // codes are skipped, and the table's order is kept.
    const found = codes.length ? LANGUAGES.filter(({ code }) => codes.includes(code)) : LANGUAGES
    return wireList('RevudaLanguageListResponse', found, UNPAGED, language => wireObject('RevudaLanguage', language))
  },
}

/**
 * Names are not unique: 338, 339 and 340 are all "Set-top box", so only the id identifies a brand.
 */
const DEVICE_BRANDS = new Map([
  [1, 'iPhone'],
  [3, 'iPad'],
  [23, 'Computer'],
  [31, 'Android tablet'],
  [32, 'Android phone'],
  [102, 'Apple TV'],
  [105, 'Web browser'],
  [300, 'Toshiba TV'],
  [301, 'LG TV'],
  [302, 'Panasonic TV'],
  [303, 'Sony TV'],
  [304, 'Samsung TV'],
  [310, 'Sharp TV'],
  [311, 'TCL TV'],
  [316, 'Thomson TV'],
  [317, 'Changhong TV'],
  [321, 'Philips TV'],
  [323, 'Huawei phone'],
  [324, 'Huawei tablet'],
  [325, 'Fire TV'],
  [337, 'Android TV'],
  [338, 'Set-top box'],
  [339, 'Set-top box'],
  [340, 'Set-top box'],
])

export const devicebrand: ServiceActions = {
  list: (_, { options }) =>
    wireList('RevudaDeviceBrandListResponse', [...DEVICE_BRANDS], UNPAGED, ([id, name]) =>
      wireObject('RevudaDeviceBrand', { id, name: translate(name, options.language) }),
    ),
}
