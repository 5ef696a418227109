import { isTV } from '@/platform/device'
import { DeviceListMobile } from './DeviceListMobile'
import { DeviceListTV } from './DeviceListTV'

export const DeviceList = isTV ? DeviceListTV : DeviceListMobile
