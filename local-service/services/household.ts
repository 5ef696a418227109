/*
 * Answers for the caller's household: its limits, its devices and its ways to pay. Devices sit in
 * a map by udid, and calls that name none mostly mean the device of the session. Removing a device
 * also clears what depends on it, namely its playbacks, sessions and app tokens. Payment knows a
 * single gateway, whose settings point to a page on this server.
 */
import { DEVICE_FAMILIES } from '../operator/configuration'
import type { ServiceActions, SessionContext } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { UNPAGED, wireList, wireObject } from '../server/wireObject'
import type { DemoState, Device, Household } from '../state/DemoState'

export const household: ServiceActions = {
  get: (_params, { household }) => {
    // Picked one by one, so that devices, playbacks and internal settings such as `removalPause`
    // stay out of the reply.
    const { id, externalId, devicesLimit, concurrentLimit, isFrequencyEnabled, frequencyNextDeviceAction } = household
    return wireObject('RevudaHousehold', {
      id,
      externalId,
      devicesLimit,
      concurrentLimit,
      isFrequencyEnabled,
      frequencyNextDeviceAction,
    })
  },
}

export const householddevice: ServiceActions = {
  get: ({ udid }: { udid?: string }, { household, session, now }) => {
    const device = findDevice(household, udid ?? session.udid)
    // Counts as activity only when the call names no device. A call with a udid, even the caller's
    // own, leaves the time alone.
    if (!udid) device.lastActivityTime = now
    return toDevice(device, household)
  },

  list: (_params, { household }) =>
    wireList('RevudaHouseholdDeviceListResponse', [...household.devices.values()], UNPAGED, device =>
      toDevice(device, household),
    ),

  add: ({ device = {} }: { device?: Partial<Device> }, { household, session, now }) => {
    if (household.refusesDevices) throw new ServiceError('1002', 'This kind of device is not allowed')
    const udid = String(device.udid || session.udid)
    const known = household.devices.get(udid)
    // Comes before the limit, so that a known device can be added again in a full household. The
    // stored device is returned unchanged, whatever name or brand was sent.
    if (known) return toDevice(known, household)
    // With a limit of 5, the fifth device is still accepted and the sixth is refused.
    if (household.devices.size >= household.devicesLimit)
      throw new ServiceError('1001', 'The household has its maximum number of devices')
    // A missing brand becomes NaN, which isn't in the list of handheld brands, so the device
    // counts as a television.
    const brandId = Number(device.brandId)
    const added: Device = {
      udid,
      name: device.name || udid,
      brandId,
      deviceFamilyId: HANDHELD_BRANDS.includes(brandId) ? DEVICE_FAMILIES.handheld : DEVICE_FAMILIES.television,
      externalId: `LUMO-${udid}`,
      activatedOn: now,
      lastActivityTime: now,
    }
    household.devices.set(udid, added)
    return toDevice(added, household)
  },

  update: ({ udid, device }: { udid?: string; device?: Partial<Device> }, { household, session }) => {
    const known = findDevice(household, udid ?? session.udid)
    // The name is all that can change; other fields in the call are ignored.
    if (device?.name) known.name = device.name
    return toDevice(known, household)
  },

  delete: ({ udid = '' }: { udid?: string }, { household, session, state, now }) => {
    // Called for its error alone: an unknown device must fail before the pause below starts.
    // Unlike `get` and `update`, there is no falling back to the session's device.
    findDevice(household, udid)
    // Each removal starts a pause for the whole household. With `now` at 1000 and a pause of 600,
    // a removal at 1599 is refused and one at 1600 goes through.
    if (household.isFrequencyEnabled) {
      if (now < household.frequencyNextDeviceAction)
        throw new ServiceError('1014', 'Devices of this household may be removed only every so often')
      household.frequencyNextDeviceAction = now + household.removalPause
    }
    household.devices.delete(udid)
    // Playbacks are kept by udid as well, and would otherwise outlive the device.
    household.playbacks.delete(udid)
    endSessions(udid, household, state, session.zs)
    return true
  },
}

/**
 * Read only when a device is added; the resulting family is stored with it.
 */
const HANDHELD_BRANDS = [1, 3, 31, 32, 323, 324]

const findDevice = ({ devices }: Household, udid: string) => {
  const device = devices.get(udid)
  if (!device) throw new ServiceError('1019', 'The household has no such device')
  return device
}

/** Signs a removed device out. The caller's own session stays, so that it can receive the reply. */
const endSessions = (udid: string, household: Household, { sessions, signIns }: DemoState, callerZs: string) => {
  // The household is compared too, because the same udid may be registered in another one.
  // Deleting entries while going through a Map is allowed in JavaScript.
  for (const { zs, user, udid: owner } of sessions.values())
    if (owner === udid && user.household === household && zs !== callerZs) sessions.delete(zs)
  // Here the caller is no exception: its session survives the removal, but its app tokens don't.
  for (const { id, user, udid: owner } of signIns.appTokens.values())
    if (owner === udid && user.household === household) signIns.appTokens.delete(id)
}

const toDevice = (
  { udid, name, brandId, deviceFamilyId, externalId, activatedOn, lastActivityTime }: Device,
  { id }: Household,
) =>
  wireObject('RevudaHouseholdDevice', {
    householdId: id,
    udid,
    name,
    brandId,
    deviceFamilyId,
    externalId,
    activatedOn,
    lastActivityTime,
    status: 'ACTIVATED',
  })

/**
 * The only gateway there is: `list` offers it, `invoke` accepts no other, and every payment method
 * is reported with it.
 */
const GATEWAY_ID = 1

export const householdpaymentgateway: ServiceActions = {
  list: () =>
    wireList('RevudaHouseholdPaymentGatewayListResponse', [GATEWAY_ID], UNPAGED, id =>
      wireObject('RevudaHouseholdPaymentGateway', { id }),
    ),

  invoke: ({ paymentGatewayId, intent }: { paymentGatewayId?: number; intent?: string }, { address }) => {
    if (Number(paymentGatewayId) !== GATEWAY_ID) throw new ServiceError('6008', 'There is no such payment gateway')
    // An intent other than `Config` gets an empty list of settings, not an error.
    const settings = intent === 'Config' ? { name: 'Lumo Pay', address: `${address}/pay` } : {}
    return wireObject('RevudaPaymentGatewayConfiguration', {
      paymentGatewayConfiguration: Object.entries(settings).map(([key, value]) =>
        wireObject('RevudaKeyValue', { key, value }),
      ),
    })
  },
}

export const householdpaymentmethod: ServiceActions = {
  list: (_params, { household }: SessionContext) =>
    wireList(
      'RevudaHouseholdPaymentMethodListResponse',
      household.paymentMethods,
      UNPAGED,
      ({ id, details, isDefault }) =>
        wireObject('RevudaHouseholdPaymentMethod', { id, paymentGatewayId: GATEWAY_ID, details, isDefault }),
    ),
}
