import { forkJoin, map } from 'rxjs'
import { StreamingDeviceListAction } from '../../../service-client/actions/streamingdevice'
import {
  type RevudaHouseholdDeviceListResponse,
  RevudaStreamingDeviceFilter,
  type RevudaStreamingDeviceListResponse,
} from '../../../service-client/types/devices'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import {
  deviceBrandGetList,
  findBrandName,
  type HouseholdDeviceFields,
  householdGetDeviceList,
} from './householdDevices'

export interface DeviceWithStream extends HouseholdDeviceFields {
  isStreaming?: boolean
}

export interface StreamingHouseholdDevice extends HouseholdDeviceFields {
  deviceBrandName?: string
}

/** The devices that are streaming now. */
export const getStreamingDeviceList = () =>
  revudaClient()
    .request(new StreamingDeviceListAction({ filter: new RevudaStreamingDeviceFilter() }))
    .pipe(logFailure())

const toUdids = (streaming?: RevudaStreamingDeviceListResponse) =>
  new Set((streaming?.objects ?? []).map(({ udid }) => udid))

export const mergeDevicesWithStreamingDevices = (
  { totalCount, objects }: RevudaHouseholdDeviceListResponse,
  streaming?: RevudaStreamingDeviceListResponse,
) => {
  const udids = toUdids(streaming)
  return {
    totalCount,
    objects: objects.map((device): DeviceWithStream => ({ ...device, isStreaming: udids.has(device.udid) })),
  }
}

/** Every device of the household, marked if it streams. */
export const householdGetDeviceListWithStreams = () =>
  forkJoin([householdGetDeviceList(), getStreamingDeviceList()]).pipe(
    map(([devices, streaming]) => mergeDevicesWithStreamingDevices(devices, streaming)),
  )

/** Only the devices that stream. */
export const getCompoundHouseholdStreamingDeviceList = () =>
  forkJoin([householdGetDeviceList(), getStreamingDeviceList(), deviceBrandGetList()]).pipe(
    map(([devices, streaming, brands]) => {
      const udids = toUdids(streaming)
      return {
        totalCount: streaming.totalCount,
        items: devices.objects
          .filter(({ udid }) => udids.has(udid))
          .map(
            (device): StreamingHouseholdDevice => ({
              ...device,
              deviceBrandName: findBrandName(brands, device),
            }),
          ),
      }
    }),
  )
