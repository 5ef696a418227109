/*
 * Gathers the memory and Wi-Fi figures of a heartbeat, from the native module on Android and from
 * the usage reader elsewhere. A failed read rejects, and the caller then skips that beat.
 */
import type { analyticsEvents } from '@integration'
import { isAndroid } from '@/platform/device'
import { deviceUsage } from '@/platform/usage/deviceUsage'
import { readNativeData } from './readNativeData'

type Heartbeat = analyticsEvents.HighFrequencyHeartbeat

/**
 * Gives no Wi-Fi figures, so off Android these take the fallbacks below, such as 0 for the signal.
 */
const readMemory = async (): Promise<Partial<Heartbeat>> => {
  const { totalBytes, usedBytes } = await deviceUsage.readMemory()
  return { availableMemory: totalBytes - usedBytes, usedMemory: usedBytes }
}

export const readHighFrequencyHeartbeat = async (): Promise<Heartbeat> => {
  const data = await (isAndroid ? readNativeData<Heartbeat>('getHighFrequencyHeartbeatData') : readMemory())
  return {
    availableMemory: data.availableMemory || 0,
    usedMemory: data.usedMemory || 0,
    wifiSignal: data.wifiSignal || 0,
    wifiFrequency: data.wifiFrequency || 'OTHER',
    wifiSsid: data.wifiSsid || '',
  }
}
