import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { safeAreaTop } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { styleHelpers } from '@/ui/styleHelpers'
import type { Theme } from '@/ui/theme/Theme'
import { CloseButton } from '../popups/CloseButton'
import { PopupContainer } from '../popups/PopupContainer'
import { ErrorButtonsMobile } from './ErrorButtons'
import { ErrorCode } from './ErrorCode'
import { fullScreenBox } from './ErrorContentTV'
import type { ErrorModalProps } from './ErrorModalProps'

interface ErrorPopupMobileProps extends ErrorModalProps {
  theme: Theme
  titleSize: number
  messageSize: number
  buttonsMargin: number
  boxStyle?: StyleProp<ViewStyle>
  isBlockingError?: boolean
}

/** The layout of both error modals on phones and tablets. */
export const ErrorPopupMobile = (props: ErrorPopupMobileProps) => {
  const { theme, showCross = true } = props
  return (
    <PopupContainer
      isBlockingError={props.isBlockingError}
      theme={theme}
      onRequestClose={props.onRequestClose}
      contentContainerStyle={[fullScreenBox, styles.box, props.boxStyle]}
    >
      {showCross ? (
        <CloseButton onPress={props.onBack} size={18} color={COLORS.grayscale6} style={styles.cross} />
      ) : null}
      <View style={[styleHelpers.flexOneCentered, showCross && styles.raised]} testID="errorModal">
        {props.showIcon ? <Icon name={props.errorIcon ?? 'error'} style={styles.icon} /> : null}
        <FastText style={[font400(props.titleSize, theme.textColor), styles.title]}>{props.title}</FastText>
        <FastText style={[font400(props.messageSize, theme.textColor), styles.message]}>{props.message}</FastText>
        <ErrorButtonsMobile {...props} marginTop={props.buttonsMargin} />
      </View>
      <ErrorCode errorCode={props.errorCode} theme={theme} />
    </PopupContainer>
  )
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 30 },
  cross: { top: safeAreaTop + 8, right: 12 },
  raised: { marginBottom: 100 },
  icon: { width: 50, height: 50, opacity: 0.5, marginBottom: 10 },
  title: { textAlign: 'center', marginTop: 20 },
  message: { textAlign: 'center', marginTop: 25 },
})
