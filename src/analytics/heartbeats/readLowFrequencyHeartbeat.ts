/*
 * Gathers the slower heartbeat: the state of the device, its connections and its start time. On
 * Android most of it comes as free text from the native module, and the parsers reduce that text
 * to known values, with a fallback for the rest. Elsewhere a shorter heartbeat is built without
 * the native module.
 */
import { analyticsEvents } from '@integration'
import { isAndroid } from '@/platform/device'
import { network } from '@/platform/network/network'
import { deviceUsage } from '@/platform/usage/deviceUsage'
import { playerStore } from '@/player/PlayerStore'
import { connectivityStore } from '@/stores/connectivityStore'
import { readNativeData } from './readNativeData'

const { ConnectivityType, DeviceStatus, StbInterface, YesNoOption } = analyticsEvents

/**
 * Every field is optional because the native answer is parsed JSON whose content nobody has
 * checked.
 */
type NativeData = Partial<Record<'status' | 'interface' | 'separateAudio' | 'connectivity' | 'rcPairingStatus', string>>

/** The native module uses the same texts as the events. */
const oneOf = <Value extends string>(text: string | undefined, known: Value[], fallback: Value): Value =>
  known.find(value => value === text) ?? fallback

/**
 * Playback outranks the native status: a device that reports standby while the player plays counts
 * as streaming.
 */
export const getDeviceStatus = (status: string | undefined): analyticsEvents.DeviceStatus =>
  playerStore.isPlaying
    ? DeviceStatus.streaming
    : oneOf(status, [DeviceStatus.up, DeviceStatus.standby], DeviceStatus.unknown)

/**
 * The comparison is exact, so a text in another case gives `other`, as a missing one does.
 */
export const parseStbInterface = (data: NativeData): analyticsEvents.StbInterface =>
  oneOf(data.interface, [StbInterface.hdmi, StbInterface.video], StbInterface.other)

export const parseSeparateAudio = (data: NativeData): analyticsEvents.YesNoOption =>
  oneOf(data.separateAudio, [YesNoOption.yes, YesNoOption.no], YesNoOption.unknown)

/**
 * A missing or unfamiliar text gives 'UNKNOWN', which keeps it apart from a definite
 * 'NOT_CONNECTED'.
 */
export const parsePairingStatus = (data: NativeData): string =>
  oneOf(data.rcPairingStatus, ['CONNECTED', 'NOT_CONNECTED'], 'UNKNOWN')

/**
 * Only these types have a name of their own; getNetworkInUse reports any other as 'WLAN'.
 */
const NETWORK_NAMES: Record<string, string> = { cellular: 'DATA', ethernet: 'LAN' }

export const getNetworkInUse = async (): Promise<string> => NETWORK_NAMES[(await network.read()).type] ?? 'WLAN'

/** When the device was started, in milliseconds since the epoch; the current time if that is unknown. */
export const getUpSince = async (): Promise<number> => {
  const uptimeMs = await deviceUsage.readUptimeMs().catch(() => 0)
  // An uptime of 5000.7 counts as 5000 ms before now. `|| 0` turns NaN into 0, which gives the
  // current time.
  return Date.now() - (Math.trunc(uptimeMs) || 0)
}

export const readLowFrequencyHeartbeat = async (): Promise<analyticsEvents.LowFrequencyHeartbeat> => {
  const { backendConnectivity } = connectivityStore
  if (!isAndroid) {
    // Passing `up` leaves two outcomes here: streaming while the player plays, otherwise up.
    const status = getDeviceStatus(DeviceStatus.up)
    return { status, backendConnectivity, networkInUse: await getNetworkInUse(), connectivity: ConnectivityType.ott }
  }
  // A rejection here passes to the caller and costs the whole beat, unlike a failed uptime read,
  // which getUpSince absorbs.
  const data = await readNativeData<NativeData>('getLowFrequencyHeartbeatData')
  return {
    status: getDeviceStatus(data.status),
    backendConnectivity,
    interface: parseStbInterface(data),
    separateAudio: parseSeparateAudio(data),
    networkInUse: await getNetworkInUse(),
    connectivity: data.connectivity === 'IPTV' ? ConnectivityType.iptv : ConnectivityType.ott,
    rcPairingStatus: parsePairingStatus(data),
    upSince: await getUpSince(),
  }
}
