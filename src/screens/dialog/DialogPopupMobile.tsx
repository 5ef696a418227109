import { StyleSheet, View } from 'react-native'
import type { DialogPopupParams } from '@/navigation/DialogPopupParams'
import { isTablet } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { FullScreenSpinner } from '@/ui/FullScreenSpinner'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { Separator } from '@/ui/Separator'
import { CloseButton } from '@/widgets/popups/CloseButton'
import { PopupCard } from '@/widgets/popups/PopupCard'
import { useDialogPopup } from './mobile/useDialogPopup'

export const DialogPopupMobile = ({ route }: { route: { params: DialogPopupParams } }) => {
  const dialog = useDialogPopup(route.params)
  const { theme, icon, isBusy } = dialog
  return (
    <>
      <PopupCard theme={theme} onClose={isBusy ? undefined : dialog.goBack} style={styles.card}>
        <CloseButton onPress={dialog.goBack} />
        {icon ? <Icon name={icon} style={styles.icon} /> : null}
        <FastText style={styles.title}>{dialog.title}</FastText>
        <FastText style={styles.body}>{dialog.body}</FastText>
        <Separator marginTop={30} marginBottom={20} />
        <View style={styles.buttons}>
          {dialog.enrichedButtons.map(button => (
            <ButtonMobile
              key={button.id}
              testID={button.id}
              theme={theme}
              title={button.title}
              textStyle={button.titleStyle}
              containerStyle={[styles.button, button.buttonStyle]}
              disabled={isBusy}
              onPress={button.onPress}
            />
          ))}
        </View>
      </PopupCard>
      {isBusy ? <FullScreenSpinner theme={theme} /> : null}
    </>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', maxWidth: isTablet ? '60%' : undefined, paddingTop: 44, paddingBottom: 20 },
  icon: { width: 40, height: 40, marginBottom: 12 },
  title: {
    ...font400(20, COLORS.grayscale6),
    width: '100%',
    paddingHorizontal: 16,
    textAlign: 'center',
    marginBottom: 20,
  },
  body: { ...font400(14, COLORS.grayscale6), width: '80%', textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 20 },
  button: { minWidth: 120 },
})
