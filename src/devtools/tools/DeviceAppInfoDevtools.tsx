/*
 * Shows device and build details in one column and the application's state in another. The device
 * column says "Loading" until its asynchronous reads are done, while the application column is
 * computed during render. Both are plain lists of strings, which Lines draws.
 */
import { stores } from '@integration'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { config } from '@/config/config'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { logger } from '@/logging/logger'
import {
  deviceSelect,
  dip,
  getIpAddressLan,
  getIpAddressWifi,
  getMacAddressLan,
  getSerialNumber,
  isAndroid,
} from '@/platform/device'
import { deviceIdentity } from '@/platform/identity/identity'
import { COLORS } from '@/ui/colors'
import { font400 } from '@/ui/fonts'
import { DTColumn, DTColumns } from '../frame/DTColumns'
import { DTLabelSmall } from '../frame/DTLabel'

const BYTES_PER_MB = 1024 * 1024

const readDevice = async () => {
  // The four reads run side by side, so the wait is as long as the slowest one. If one of them
  // rejects, the results of the others are dropped too.
  const [serialNumber, ipAddressWiFi, ipAddressLan, macAddressLan] = await Promise.all([
    getSerialNumber(),
    getIpAddressWifi(),
    getIpAddressLan(),
    getMacAddressLan(),
  ])
  const { apiLevel, totalMemoryBytes, name, macAddress } = deviceIdentity
  // Only undefined gives N/A. For example, 2147483648 bytes divided by 1048576 gives 2048 Mb, and
  // fractions are rounded to the nearest whole number.
  const memory = totalMemoryBytes === undefined ? 'N/A' : `${Math.round(totalMemoryBytes / BYTES_PER_MB)} Mb`
  return [
    `Device name: ${name ?? 'N/A'}`,
    `Serial number: ${serialNumber ?? 'N/A'}`,
    ...(isAndroid ? [`Android API: ${apiLevel ?? 'N/A'}`] : []),
    `IP address WiFi: ${ipAddressWiFi ?? 'N/A'}`,
    `IP address LAN: ${ipAddressLan ?? 'N/A'}`,
    `MAC Address: ${macAddress ?? 'N/A'}`,
    `MAC Address Lan: ${macAddressLan ?? 'N/A'}`,
    `Total memory: ${memory}`,
    `Branch: ${config.BRANCH_NAME}`,
    `Build date: ${config.BUILD_DATE}`,
    `Branch SHA: ${config.BRANCH_COMMIT_SHA}`,
  ]
}

/**
 * Runs anew on each render, so its values are those of the stores at that moment.
 */
const readApplication = () => [
  `App version: ${config.APP_VERSION}`,
  '------------ User store -----------',
  `isAnonymous: ${stores.loginStore.isAnonymous}`,
  `deviceLimitExceeded: ${stores.deviceStore.deviceLimitExceeded}`,
]

/**
 * Each line is also its own React key, so the lines of one list must differ; the label before each
 * value sees to that.
 */
const Lines = ({ lines }: { lines: string[] }) => (
  <DTColumn>
    {lines.map(line => (
      <DTLabelSmall key={line} style={styles.line}>
        {line}
      </DTLabelSmall>
    ))}
  </DTColumn>
)

const DeviceAppInfoDevtools = () => {
  // An array, like the final result, so that Lines can draw both.
  const [device, setDevice] = useState(['Loading'])
  // The finished list replaces the placeholder as a whole. On failure the error is logged and the
  // placeholder stays.
  useRunOnMount(() => {
    readDevice().then(setDevice, logger.error)
  })
  return (
    <DTColumns>
      <Lines lines={device} />
      <Lines lines={readApplication()} />
    </DTColumns>
  )
}

export { DeviceAppInfoDevtools as DeviceAppInfoDevtoolsMobile, DeviceAppInfoDevtools as DeviceAppInfoDevtoolsTV }

const styles = StyleSheet.create({
  line: {
    ...font400(deviceSelect({ tv: 36, tablet: 22, phone: 18 }), COLORS.grayscale6),
    marginBottom: deviceSelect({ tv: dip(16), tablet: 10, phone: 10 }),
  },
})
