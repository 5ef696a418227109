import { isTV } from '@/platform/device'
import { ParentalControlMobile } from './mobile/ParentalControlMobile'
import { ParentalControlTV } from './tv/ParentalControlTV'

export const ParentalControl = isTV ? ParentalControlTV : ParentalControlMobile
