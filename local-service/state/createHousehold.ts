import type { Household } from './DemoState'

const HOUR = 3600
const DAY = 24 * HOUR

/** A household with three devices and room for two more. */
export const createHousehold = (
  { id, ...details }: Partial<Household> & Pick<Household, 'id' | 'name'>,
  now: number,
): Household => ({
  id,
  externalId: `LUMO-${id}`,
  users: [],
  devicesLimit: 5,
  concurrentLimit: 2,
  isFrequencyEnabled: false,
  frequencyNextDeviceAction: 0,
  removalPause: 0,
  devices: new Map(
    [
      { udid: 'demo-living-room', name: 'Living room', brandId: 337, lastActivityTime: now - HOUR, isStreaming: true },
      { udid: 'demo-tablet', name: "Robin's tablet", brandId: 3, lastActivityTime: now - DAY, isStreaming: false },
      { udid: 'demo-phone', name: 'demo-phone', brandId: 32, lastActivityTime: now - 9 * DAY, isStreaming: false },
    ].map(device => [
      device.udid,
      { ...device, deviceFamilyId: 1, externalId: `LUMO-${device.udid}`, activatedOn: now - 200 * DAY },
    ]),
  ),
  pins: { parental: '1234', purchase: '4321' },
  recordingQuota: 100 * HOUR,
  recordings: new Map(),
  seriesRecordings: new Map(),
  entitlements: [],
  transactions: [],
  pendingPurchases: new Set(),
  paymentMethods: [{ id: 1, details: '4242', isDefault: true }],
  ...details,
})
