import type { Household } from './DemoState'

const HOUR = 3600
const DAY = 24 * HOUR

/** A household with three devices and room for two more. The one in the living room never stops playing. */
export const createHousehold = (
  { id, ...details }: Partial<Household> & Pick<Household, 'id' | 'name'>,
  now: number,
): Household => ({
  id,
  externalId: `LUMO-${id}`,
  users: [],
  // Room for the demo household's own devices and for each one that a browser can play.
  devicesLimit: 10,
  concurrentLimit: 3,
  isFrequencyEnabled: false,
  frequencyNextDeviceAction: 0,
  removalPause: 0,
  devices: new Map(
    [
      { udid: 'demo-living-room', name: 'Living room', brandId: 337, lastActivityTime: now - HOUR },
      { udid: 'demo-tablet', name: "Robin's tablet", brandId: 3, lastActivityTime: now - DAY },
      { udid: 'demo-phone', name: 'demo-phone', brandId: 32, lastActivityTime: now - 9 * DAY },
    ].map(device => [
      device.udid,
      { ...device, deviceFamilyId: 1, externalId: `LUMO-${device.udid}`, activatedOn: now - 200 * DAY },
    ]),
  ),
  playbacks: new Map([['demo-living-room', { udid: 'demo-living-room', expiry: Number.POSITIVE_INFINITY }]]),
  pins: { parental: '1234', purchase: '4321' },
  recordingQuota: 100 * HOUR,
  recordings: new Map(),
  seriesRecordings: new Map(),
  entitlements: [],
  transactions: [],
  pendingPurchases: new Set(),
  answeredOrders: new Map(),
  paymentMethods: [{ id: 1, details: '4242', isDefault: true }],
  ...details,
})
