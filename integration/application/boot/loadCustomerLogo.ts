import { getLogoAsset } from '../../catalogue/assets/getLogoAsset'
import { CUSTOMER_LOGO_CACHE_KEY } from '../../foundation/cache/cacheKeys'
import { getCacheValue, setCacheValue } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { getBase64ImageFromUrl } from '../../foundation/images/getBase64ImageFromUrl'
import { maskSecrets } from '../../foundation/privacy/mask'

export const readCachedLogo = async () => (await getCacheValue<string>(CUSTOMER_LOGO_CACHE_KEY, '')) ?? ''

/** The operator's logo as a data URL, which is kept for the next start; "" when there is none. Never fails. */
export const loadCustomerLogo = async () => {
  try {
    const asset = await firstValue(getLogoAsset())
    const url = asset && Object.values(asset.images).find(({ ratio }) => ratio === '1x1')?.url
    if (!url) return ''
    const logo = await getBase64ImageFromUrl(`${url}/width/0/height/0`)
    setCacheValue(CUSTOMER_LOGO_CACHE_KEY, logo)
    return logo
  } catch (error) {
    console.warn("Customer logo wasn't configured", maskSecrets(error))
    return ''
  }
}
