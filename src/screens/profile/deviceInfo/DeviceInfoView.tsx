import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { config } from '@/config/config'
import { getDeviceUdid } from '@/environment/getDeviceUdid'
import { i18n } from '@/localization/i18n'
import type { TextKey } from '@/localization/TextKey'
import { deviceSelect, dip, getLauncherMacAddress, getSerialNumber, isLauncher } from '@/platform/device'
import type { NetworkState } from '@/platform/network/NetworkMonitor'
import { network } from '@/platform/network/network'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { PROFILE_DEVICE_INFO_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { noop } from '@/utils/noop'
import { getConnectionTypeString, getStrengthIcon } from './connection'

const useDeviceInfo = () => {
  const [connection, setConnection] = useState<NetworkState>()
  const [identity, setIdentity] = useState<(string | undefined)[]>([])
  useEffect(() => {
    // A value that can't be read shows as a dash.
    const readConnection = () => void network.read().then(setConnection, noop)
    Promise.all([getDeviceUdid(), getSerialNumber(), getLauncherMacAddress()]).then(setIdentity, noop)
    readConnection()
    return network.onChange(readConnection)
  }, [])
  const [udid, serialNumber, macAddress] = identity
  return { connection, udid, serialNumber, macAddress }
}

/** Where it doesn't fit into one line, 32 digits break in the middle and leave no single one behind. */
const inHalves = (id: string | undefined) => id?.replace(/^(.{16})(?=.{16}$)/, '$1\u200b')

/** What a support desk asks for. */
export const DeviceInfoView = ({ theme }: { theme: Theme }) => {
  const { connection, udid, serialNumber, macAddress } = useDeviceInfo()
  const font = font400(theme.fontSize * PROFILE_DEVICE_INFO_SCALE, theme.textColor)
  const line = (label: TextKey, value = '–') => <FastText style={font}>{`${i18n.t(label) ?? ''}: ${value}`}</FastText>
  return (
    <View style={styles.block} testID="deviceInfo">
      {line('page.Settings.versionNumber', config.APP_VERSION)}
      <View style={styles.connection}>
        {line('page.Settings.connectionType', getConnectionTypeString(connection?.type))}
        {connection?.type === 'wifi' && getStrengthIcon(connection.wifiStrength)}
      </View>
      {line('page.Settings.UDID', inHalves(udid))}
      {line('page.Settings.serialNumber', serialNumber)}
      {isLauncher() && line('page.Settings.macAddress', macAddress)}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { opacity: 0.6, marginTop: deviceSelect({ tv: dip(41), tablet: 22, phone: 9 }) },
  connection: { flexDirection: 'row', alignItems: 'center', gap: dip(6) },
})
