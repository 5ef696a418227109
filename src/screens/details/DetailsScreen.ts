import { isPhone } from '@/platform/device'
import { DetailsScreenPhone } from './mobile/DetailsScreenPhone'
import { DetailsScreenTablet } from './mobile/DetailsScreenTablet'

export { DetailsScreenTV } from './tv/DetailsScreenTV'

export const DetailsScreenMobile = isPhone ? DetailsScreenPhone : DetailsScreenTablet
