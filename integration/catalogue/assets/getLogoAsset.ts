import { of } from 'rxjs'
import { quote } from '../../foundation/wsql/quote'
import { findFirstAsset } from './findFirstAsset'
import { mediaTypeNumber } from './mediaTypeNumber'

/** The operator's own logo, or that of a content provider. */
export const getLogoAsset = (provider = 'appMainLogo') => {
  const type = mediaTypeNumber('Logo')
  return type
    ? findFirstAsset(`(and asset_type='${quote(type)}' ExternalProvider='${quote(provider)}')`)
    : of(undefined)
}
