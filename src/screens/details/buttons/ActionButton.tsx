import { observer } from 'mobx-react-lite'
import { FocusableView } from '@/focus/FocusableView'
import { ButtonContent } from '@/widgets/RecordButton/ButtonContent'
import { type ActionButtonProps, useActionButton } from './useActionButton'

export const ActionButton = observer((props: ActionButtonProps) => {
  const { title, iconName, disabled } = props.data
  const { focusHandlers: focus, styles, isLoading, handlePress } = useActionButton(props)
  return (
    <FocusableView
      focusableId={focus.focusableId}
      requestFocus={focus.requestFocus}
      nextFocusLeft={focus.nextFocus.left}
      nextFocusRight={focus.nextFocus.right}
      nextFocusUp={focus.nextFocus.up}
      nextFocusDown={focus.nextFocus.down}
      onFocus={focus.onFocus}
      onBlur={focus.onBlur}
      onPress={handlePress}
      purpose={title}
      disabled={disabled}
      style={styles.buttonStyle}
      disableStyle={styles.disabledButtonStyle}
      testID={`detailsScreen-${title?.toLowerCase()}`}
    >
      <ButtonContent
        isLoading={isLoading}
        title={title}
        titleStyle={styles.titleStyle}
        iconName={iconName}
        iconStyle={styles.iconStyle}
      />
    </FocusableView>
  )
})
