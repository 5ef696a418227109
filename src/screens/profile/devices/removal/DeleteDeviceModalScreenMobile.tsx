import { type EnrichedDevice, UIDAPresentationTypeEnum } from '@integration'
import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { useRouteParams } from '@/navigation/useRouteParams'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { COLORS } from '@/ui/colors'
import { FullScreenSpinner } from '@/ui/FullScreenSpinner'
import { Separator } from '@/ui/Separator'
import { getProfileSectionTheme } from '../../getProfileSectionTheme'
import { MobilePopup } from '../../parts/MobilePopup'
import { DeleteDeviceInfoMobile } from './DeleteDeviceInfo'
import { useDeviceRemoval } from './useDeviceRemoval'

export const useDeleteDeviceMobile = (device: EnrichedDevice) => ({
  ...useDeviceRemoval(device),
  theme: getProfileSectionTheme(UIDAPresentationTypeEnum.devices),
})

export const DeleteDeviceModalScreenMobile = () => {
  const { device } = useRouteParams<'DeleteDeviceModalScreen'>()
  const { theme, isRemoving, onDelete } = useDeleteDeviceMobile(device)
  return (
    <>
      <MobilePopup theme={theme}>
        <DeleteDeviceInfoMobile device={device} theme={theme} />
        <Separator marginVertical={20} />
        <ButtonMobile
          theme={theme}
          title={i18n.t('page.DeleteDevice.delete')}
          containerStyle={styles.button}
          textStyle={styles.title}
          onPress={onDelete}
          testID="confirmButton"
        />
      </MobilePopup>
      {isRemoving && <FullScreenSpinner theme={theme} />}
    </>
  )
}

const styles = StyleSheet.create({
  button: { minWidth: 120, backgroundColor: COLORS.dangerColor },
  title: { color: COLORS.grayscale6 },
})
