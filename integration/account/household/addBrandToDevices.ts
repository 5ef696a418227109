import { firstValue } from '../../foundation/client/firstValue'
import { deviceBrandGetList, findBrandName } from './householdDevices'
import type { DeviceWithStream } from './streamingDevices'

/** A device as lists show it: its times are milliseconds. */
export interface EnrichedDevice extends DeviceWithStream {
  deviceBrandName?: string
}

const toMs = <T extends number | undefined>(seconds: T) => (seconds ? seconds * 1000 : seconds)

/** Gives unnamed devices their brand's name. Sorts streaming devices first, then by last use. */
export const addBrandToDevices = async (devices: DeviceWithStream[]): Promise<EnrichedDevice[]> => {
  const brands = (await firstValue(deviceBrandGetList())) ?? []
  return devices
    .map((device): EnrichedDevice => {
      const deviceBrandName = findBrandName(brands, device)
      return {
        ...device,
        activatedOn: toMs(device.activatedOn),
        lastActivityTime: toMs(device.lastActivityTime),
        deviceBrandName,
        name: device.name && device.name !== device.udid ? device.name : deviceBrandName,
      }
    })
    .sort(
      (a, b) =>
        Number(b.isStreaming ?? false) - Number(a.isStreaming ?? false) ||
        (b.lastActivityTime ?? 0) - (a.lastActivityTime ?? 0),
    )
}
