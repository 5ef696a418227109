/*
 * Joins a focusable box, the state of one record button and the drawing of its content. The hook
 * supplies the title, icon, loading flag and press handler for the asset, and the component
 * combines them with the theme into styles. A press runs the hook's handler, which raises the
 * loading flag, and that flag withholds the handler until the operation is over.
 */
import { observer } from 'mobx-react-lite'
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import type { FocusableId } from '@/focus/focusableId'
import { RECORD_BUTTON_ICON_SIZES, RECORD_SIGN_BACKING } from '@/programmes/iconSizes'
import type { RecordButtonType } from '@/programmes/recordingRules'
import { font400 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'
import { ButtonContent } from './ButtonContent'
import { DETAILS_BUTTON_ICON_BASE_STYLE, getButtonBoxStyle, getDisabledBackground } from './detailsButtonStyles'
import { DISABLED_BUTTON_CONTENT_OPACITY } from './disabledOpacities'
import { useRecordButton } from './useRecordButton'

/**
 * The component fills in the two omitted options itself, from `type` and the theme.
 */
type RecordButtonOptions = Omit<Parameters<typeof useRecordButton>[0], 'buttonType' | 'btnTextColor'>

export interface RecordButtonProps extends RecordButtonOptions {
  type: RecordButtonType
  theme: Theme
  focusableId: FocusableId
  containerStyle?: StyleProp<ViewStyle>
  buttonTextStyle?: StyleProp<TextStyle>
  /**
   * Replaces the default size for the icon's name. It follows the base style, so it also wins over
   * the width and height there.
   */
  iconSize?: StyleProp<ImageStyle>
  disabled?: boolean | undefined
  requestFocus?: boolean | undefined
}

/** Records a programme or its series, or cancels the recording. Draws nothing for any other asset. */
export const RecordButton = observer((props: RecordButtonProps) => {
  const { type, theme, focusableId, containerStyle, buttonTextStyle, iconSize, disabled, requestFocus, ...options } =
    props
  // Has to stay above the early return, since React needs the same hooks on every render.
  const button = useRecordButton({ ...options, buttonType: type, btnTextColor: theme.btnTextColor })
  if (!button) return null
  const { isRecordable, isFocused, iconName } = button
  // Both conditions dim the content, but only a programme that can't be recorded switches to the
  // disabled background here.
  const opacity = disabled || !isRecordable ? DISABLED_BUTTON_CONTENT_OPACITY : 1
  const backgroundColor = isFocused ? theme.btnBackgroundColor : theme.btnBackgroundColorUnfocused
  return (
    <FocusableView
      focusableId={focusableId}
      requestFocus={requestFocus}
      disabled={disabled}
      onFocus={() => button.setIsFocused(isRecordable)}
      onBlur={() => button.setIsFocused(false)}
      onPress={isRecordable && !button.isLoading ? button.handlePress : undefined}
      style={[getButtonBoxStyle(), isRecordable ? { backgroundColor } : getDisabledBackground(theme), containerStyle]}
      testID={`recordButton-${type}`}
    >
      <ButtonContent
        isLoading={button.isLoading}
        title={button.title}
        titleStyle={[font400(theme.btnFontSize, theme.btnTextColor), { opacity }, buttonTextStyle]}
        iconName={iconName}
        iconStyle={[
          DETAILS_BUTTON_ICON_BASE_STYLE,
          { tintColor: button.iconColor, opacity },
          iconSize ?? RECORD_BUTTON_ICON_SIZES[iconName],
          button.isRemoval && RECORD_SIGN_BACKING,
        ]}
      />
    </FocusableView>
  )
})
