import { StyleSheet } from 'react-native'
import { ButtonMobile, type ButtonMobileProps } from '@/ui/buttons/ButtonMobile'

/** The full-width button of the sign-in screens. */
export const FormButton = ({ isSecondary, ...props }: ButtonMobileProps & { isSecondary?: boolean }) => (
  <ButtonMobile
    titleFontSize={16}
    {...props}
    containerStyle={[styles.body, isSecondary && { backgroundColor: props.theme.btnBackgroundColorUnfocused }]}
  />
)

const styles = StyleSheet.create({
  body: { height: 50 },
})
