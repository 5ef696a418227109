import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import type { HouseholdLimits } from '../../../../integration'
import { i18n } from '../../../localization/i18n'
import { dip, isTablet, isTV } from '../../../platform/device'
import { FastText } from '../../../ui/FastText'
import { font400 } from '../../../ui/fonts'
import { DEVICE_MGMT_DESCRIPTION_SCALE } from '../../../ui/textScales'
import type { Theme } from '../../../ui/theme/Theme'
import { LoadFailure } from '../parts/LoadFailure'
import { SectionHeader } from '../parts/SectionHeader'
import { SectionScreen } from '../parts/SectionScreen'
import { DeviceInfoSkeleton } from './DeviceInfoSkeleton'
import { DeviceList } from './list/DeviceList'
import { useDevicesManagement } from './useDevicesManagement'

export const getDeviceInfoString = (household: HouseholdLimits | undefined): string | undefined =>
  i18n.t('page.DevicesManagement.description', {
    devicesLimit: household?.devicesLimit,
    concurrentLimit: household?.concurrentLimit,
    totalStreamingDevices: household?.totalStreamingDevices ?? 0,
  })

export const useDeviceManagementInfo = () => {
  const { household, ...devices } = useDevicesManagement()
  const { fontSize, textColor } = devices.theme
  return {
    ...devices,
    deviceInfoString: getDeviceInfoString(household),
    infoStyle: font400(fontSize * DEVICE_MGMT_DESCRIPTION_SCALE, textColor),
  }
}

type DevicesInfo = ReturnType<typeof useDeviceManagementInfo>

export const DevicesManagementContent = (info: DevicesInfo) => {
  if (info.hasFailed) return <LoadFailure theme={info.theme} onRetry={info.reload} />
  if (!info.isReady) return <DeviceInfoSkeleton />
  return (
    <>
      <FastText style={[info.infoStyle, styles.info]}>{info.deviceInfoString}</FastText>
      <DeviceList devices={info.householdList} theme={info.theme} />
    </>
  )
}

export const DevicesManagementTV = observer(() => <DevicesManagementContent {...useDeviceManagementInfo()} />)

export const DevicesManagementMobileHeader = ({ theme }: { theme: Theme }) => (
  <SectionHeader theme={theme} title={i18n.t('page.Settings.devices')} />
)

export const DevicesManagementMobile = observer(() => {
  const info = useDeviceManagementInfo()
  return (
    <SectionScreen theme={info.theme}>
      <DevicesManagementMobileHeader theme={info.theme} />
      <View style={styles.body}>
        <DevicesManagementContent {...info} />
      </View>
    </SectionScreen>
  )
})

const styles = StyleSheet.create({
  info: isTV ? { marginBottom: dip(30), marginRight: dip(41) } : { marginBottom: 20 },
  body: { flex: 1, paddingTop: 20, paddingHorizontal: isTablet ? 25 : 16 },
})
