import { StyleSheet, View, type ViewStyle } from 'react-native'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font600, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { styleHelpers } from '@/ui/styleHelpers'
import type { Theme } from '@/ui/theme/Theme'
import { ErrorButtonsTV } from './ErrorButtons'
import { ErrorCode } from './ErrorCode'
import type { ErrorModalProps } from './ErrorModalProps'

/** Sizes are in design-grid units. */
interface ErrorContentTVProps extends ErrorModalProps {
  theme: Theme
  titleSize: number
  messageSize: number
  buttonsMargin: number
  clearsHistory?: boolean
}

/** Makes a popup's box fill the screen. */
export const fullScreenBox: ViewStyle = { width: '100%', height: '100%', paddingTop: 0, paddingBottom: 0 }

/** The content of both error modals on television. */
export const ErrorContentTV = (props: ErrorContentTVProps) => {
  const { theme, errorIcon, iconTintColor: tintColor } = props
  return (
    <>
      <View style={[styleHelpers.flexOneCentered, styles.column]} testID="errorModal">
        {props.showIcon ? (
          <Icon name={errorIcon ?? 'error'} style={[styles.icon, errorIcon && tintColor ? { tintColor } : null]} />
        ) : null}
        <FastText style={[font700(props.titleSize, theme.textColor), styles.title]}>{props.title}</FastText>
        <FastText style={[font600(props.messageSize, theme.textColor), styles.message]}>{props.message}</FastText>
        <ErrorButtonsTV {...props} marginTop={props.buttonsMargin} />
      </View>
      <ErrorCode errorCode={props.errorCode} theme={theme} />
    </>
  )
}

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', paddingHorizontal: '10%' },
  icon: { width: dip(100), height: dip(100), opacity: 0.5, marginBottom: dip(50) },
  title: { textAlign: 'center', marginBottom: dip(30) },
  message: { textAlign: 'center' },
})
