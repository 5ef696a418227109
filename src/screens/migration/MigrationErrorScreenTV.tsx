import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { COLORS } from '@/ui/colors'
import { font600 } from '@/ui/fonts'
import { MIGRATION_ERROR_BUTTON_SCALE } from '@/ui/textScales'
import { ErrorModalTv } from '@/widgets/errors/ErrorModalFrame'
import { getErrorTheme } from '@/widgets/errors/getErrorTheme'
import { useMigrationError } from './useMigrationError'

const MigrationError = observer(() => {
  const { buttons, onLogout, requestFocusByType, focusableIds } = useMigrationError()
  const theme = getErrorTheme()
  return (
    <ErrorModalTv
      showIcon
      errorIcon="closeCircleBig"
      iconTintColor={COLORS.iconRed}
      title={i18n.t('page.MigrationError.title')}
      message={i18n.t('page.MigrationError.subTitle')}
      showBackButton={false}
      onBack={onLogout}
      buttons={
        <View style={styles.buttons}>
          {buttons.map(({ type, title, isBusy, disabled, onPress }) => (
            <ButtonV2
              key={type}
              testID={`migration-${type}`}
              theme={theme}
              focusableId={focusableIds(type)}
              // A disabled button must not ask for the focus.
              requestFocus={type === requestFocusByType && !disabled}
              title={title}
              textStyle={font600(theme.fontSize * MIGRATION_ERROR_BUTTON_SCALE, theme.btnTextColor)}
              containerStyle={styles.button}
              loading={isBusy}
              disabled={disabled}
              onPress={onPress}
            />
          ))}
        </View>
      }
    />
  )
})

export const MigrationErrorScreenTV = withFocus(MigrationError, 'MigrationErrorScreenTV', {
  disableDefaultBackHandler: true,
})

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: dip(50) },
  button: { minWidth: dip(350) },
})
