import type { HouseholdLimits } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isTablet, isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { DEVICE_MGMT_DESCRIPTION_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { SectionFailure } from '../parts/SectionFailure'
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

type ContentProps = Pick<DevicesInfo, 'deviceInfoString' | 'infoStyle' | 'theme' | 'householdList'>

export const DevicesManagementContent = ({ deviceInfoString, infoStyle, theme, householdList }: ContentProps) => (
  <>
    <FastText style={[infoStyle, styles.info]}>{deviceInfoString}</FastText>
    <DeviceList devices={householdList} theme={theme} />
  </>
)

const LoadedContent = (info: DevicesInfo) => {
  const { theme, isReady, hasFailed, reload } = info
  if (hasFailed) return <SectionFailure theme={theme} onRetry={reload} />
  return isReady ? <DevicesManagementContent {...info} /> : <DeviceInfoSkeleton theme={theme} />
}

export const DevicesManagementTV = observer(() => <LoadedContent {...useDeviceManagementInfo()} />)

export const DevicesManagementMobileHeader = ({ theme }: { theme: Theme }) => (
  <SectionHeader theme={theme} title={i18n.t('page.Settings.devices')} />
)

export const DevicesManagementMobile = observer(() => {
  const info = useDeviceManagementInfo()
  return (
    <SectionScreen theme={info.theme}>
      <DevicesManagementMobileHeader theme={info.theme} />
      <View style={styles.body}>
        <LoadedContent {...info} />
      </View>
    </SectionScreen>
  )
})

const styles = StyleSheet.create({
  info: isTV ? { marginBottom: dip(30), marginRight: dip(41) } : { marginBottom: 20 },
  body: { flex: 1, paddingTop: 20, paddingHorizontal: isTablet ? 25 : 16 },
})
