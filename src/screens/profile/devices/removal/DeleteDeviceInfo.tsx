import type { EnrichedDevice } from '@integration'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import type { Theme } from '@/ui/theme/Theme'
import { getPopupTextStyles } from '../../parts/getPopupTextStyles'
import { DeviceItemTV } from '../list/DeviceItemTV'
import { DeviceMetas } from '../list/DeviceMetas'
import { getDeviceTextsColor } from '../list/deviceListShared'

interface DeleteDeviceInfoProps {
  device: EnrichedDevice
  theme: Theme
}

export const useDeleteDeviceInfo = (theme: Theme) => ({
  ...getPopupTextStyles(theme),
  textsColor: getDeviceTextsColor(),
})

const Question = ({ theme }: { theme: Theme }) => {
  const { titleStyle, textStyle } = useDeleteDeviceInfo(theme)
  return (
    <>
      <FastText style={titleStyle}>{i18n.t('page.DeleteDevice.deleteDevice')}</FastText>
      <FastText style={textStyle}>
        {i18n.t('page.DeleteDevice.areUSure')} {i18n.t('page.DeleteDevice.willLogout')}
      </FastText>
    </>
  )
}

export const DeleteDeviceInfoMobile = ({ device, theme }: DeleteDeviceInfoProps) => (
  <>
    <Question theme={theme} />
    <DeviceMetas device={device} theme={theme} alignItems="center" textsColor={useDeleteDeviceInfo(theme).textsColor} />
  </>
)

export const DeleteDeviceInfoTV = ({ device, theme }: DeleteDeviceInfoProps) => (
  <View style={styles.column}>
    <View style={styles.question}>
      <Question theme={theme} />
    </View>
    <DeviceItemTV device={device} theme={theme} />
  </View>
)

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center' },
  question: { maxWidth: dip(1200), marginBottom: dip(40) },
})
