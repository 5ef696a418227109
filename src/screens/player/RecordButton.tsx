import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { RECORD_SIGN_BACKING } from '@/programmes/iconSizes'
import { Icon } from '@/ui/icons/Icon'
import { Spinner } from '@/ui/Spinner'
import {
  DISABLED_BUTTON_BACKGROUND_OPACITY,
  DISABLED_BUTTON_CONTENT_OPACITY,
} from '@/widgets/RecordButton/disabledOpacities'
import { type PlayerRecordButtonOptions, usePlayerRecordButton } from './hooks/usePlayerRecordButton'
import { PlayerButtonMobile } from './mobile/PlayerButtonMobile'
import { PlayerButtonTV } from './tv/PlayerButtonTV'

interface RecordButtonProps extends PlayerRecordButtonOptions {
  immovableFocus?: boolean | undefined
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
}

export const RecordButton = observer((props: RecordButtonProps) => {
  const button = usePlayerRecordButton(props)
  if (!button) return null
  const { iconName, iconColor, isRemoval, isRecordable, isLoading, title, onPress } = button
  const opacity = isRecordable ? 1 : DISABLED_BUTTON_CONTENT_OPACITY
  const icon = isLoading ? (
    <Spinner size={styles.record.height} />
  ) : (
    <Icon
      name={iconName}
      style={[styles[iconName], { tintColor: iconColor, opacity }, isRemoval && RECORD_SIGN_BACKING]}
    />
  )
  const shared = { name: 'record', icon, disabled: !isRecordable, onPress, style: props.style } as const

  return isTV ? (
    <PlayerButtonTV
      {...shared}
      theme={props.theme}
      label={isRecordable ? title : undefined}
      immovableFocus={props.immovableFocus}
      containerStyle={[props.containerStyle, !isRecordable && styles.disabled]}
    />
  ) : (
    <PlayerButtonMobile {...shared} label={title} />
  )
})

const styles = StyleSheet.create({
  record: isTV ? { width: dip(32), height: dip(32) } : { width: 20, height: 20 },
  recordSeries: isTV ? { width: dip(60), height: dip(32) } : { width: 37, height: 20 },
  disabled: { opacity: DISABLED_BUTTON_BACKGROUND_OPACITY },
})
