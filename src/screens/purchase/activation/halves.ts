import { isTV } from '@/platform/device'
import { WithAccountMobile, WithoutAccountMobile } from './halvesMobile'
import { WithAccountTV, WithoutAccountTV } from './halvesTV'

export const WithAccount = isTV ? WithAccountTV : WithAccountMobile
export const WithoutAccount = isTV ? WithoutAccountTV : WithoutAccountMobile
