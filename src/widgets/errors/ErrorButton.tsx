import { StyleSheet } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { ButtonTV, type ButtonTVProps } from '@/ui/buttons/ButtonTV'
import { getErrorTheme } from './getErrorTheme'

type ErrorButtonProps = Pick<
  ButtonTVProps,
  'focusableId' | 'requestFocus' | 'removeScreenHistoryOnPress' | 'title' | 'loading' | 'disabled' | 'onPress'
>

/** A button of an error modal, on every device. */
export const ErrorButton = (props: ErrorButtonProps) => {
  const { focusableId, title, loading, disabled, onPress } = props
  const shared = { theme: getErrorTheme(), containerStyle: styles.body, testID: `errorButton-${focusableId.id}` }
  return isTV ? (
    <ButtonTV {...props} {...shared} />
  ) : (
    <ButtonMobile {...shared} title={title} loading={loading} disabled={disabled} onPress={onPress} />
  )
}

const styles = StyleSheet.create({
  body: isTV ? { minWidth: dip(350) } : { minWidth: 150, height: 44 },
})
