import type { DmsRecord } from '../../../foundation/dms/toDmsRecord'
import { MACType, PINType, PinStructure } from '../../../foundation/dms/vocabulary'
import type { SilentLoginParameters } from '../../../foundation/parameters/ApplicationParameters'
import { sha256Hex } from '../../../foundation/utils/sha256Hex'
import type { LoginRecord } from '../ottUser'
import { signInSettings } from '../signInSettings'

export type SilentLoginSettings = DmsRecord['silentLoginSettings']

/** This partner's boxes come from an earlier service, whose PINs use another salt. */
const MIGRATION_PARTNER_ID = 3201

const digestId = (id: string, salt: string | undefined) =>
  id && salt ? sha256Hex(`${id.replaceAll(':', '').toUpperCase()}|${salt}`) : ''

export const generateSilentPin = (id: string) => digestId(id, signInSettings().SILENT_LOGIN_SECRET)

export const generateMigrationPin = (id: string) => digestId(id, signInSettings().MIGRATION_SECRET)

const generateOldPin = ({ partnerId, udid = '' }: LoginRecord) =>
  partnerId === MIGRATION_PARTNER_ID ? generateMigrationPin(udid) : generateSilentPin(udid)

const fillStructure = (value: string, { structure = [], loginTypeID }: SilentLoginSettings) => {
  const parts: Record<string, string> = {
    [PinStructure.PIN]: value,
    [PinStructure.Pipe]: '|',
    [PinStructure.Secret]: String(loginTypeID ?? ''),
  }
  return structure
    .map(token => {
      if (!Object.hasOwn(parts, token)) console.warn('silentLogin structure is invalid')
      return parts[token] ?? ''
    })
    .join('')
}

/** The device's value for a PIN type, and the warning to log when it is missing. */
const findValue = (type: string, macType: string | undefined, device: SilentLoginParameters) => {
  switch (type) {
    case PINType.IP:
      return { value: device.ip, missing: 'IP for silent login is not defined' }
    case PINType.MAC:
      return macType === MACType.LAN
        ? { value: device.macLan, missing: 'macLAN for silent login is not defined' }
        : { value: device.macWiFi, missing: 'macWIFI for silent login is not defined' }
    case PINType.UDID:
      return { value: device.UDID, missing: 'UDID is not defined' }
    case PINType.WEBSLID:
      return { value: device.WEBSLID, missing: 'WEBSLID is not defined' }
  }
}

/** The silent-login PIN, derived from the device's identity; empty when the device lacks the value. */
export const buildSilentPin = (
  type: string,
  login: LoginRecord,
  settings: SilentLoginSettings,
  device: SilentLoginParameters,
) => {
  if (type === PINType.SN)
    return device.serialNumber && settings.loginTypeID
      ? sha256Hex(fillStructure(device.serialNumber, settings))
      : generateOldPin(login)
  const found = findValue(type, settings.macType, device)
  if (!found) return ''
  if (found.value) return sha256Hex(fillStructure(found.value, settings))
  console.warn(found.missing)
  return ''
}
