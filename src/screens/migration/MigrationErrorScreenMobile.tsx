import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { useBackButton } from '@/platform/back/useBackButton'
import { isTablet, safeAreaTop } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import {
  MIGRATION_ERROR_BACK_BUTTON_SCALE,
  MIGRATION_ERROR_BUTTON_SCALE,
  MIGRATION_ERROR_SUB_TITLE_SCALE,
  MIGRATION_ERROR_TITLE_SCALE,
} from '@/ui/textScales'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { useMigrationError } from './useMigrationError'

export const MigrationErrorScreenMobile = observer(() => {
  const { buttons, onLogout } = useMigrationError()
  const theme = getRootTheme()
  const { fontSize, textColor, backgroundColor } = theme
  useBackButton(onLogout)
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      <ButtonMobile
        theme={theme}
        icon={<Icon name="arrowLeft" style={styles.arrow} />}
        title={i18n.t('page.MigrationError.versionError')}
        textStyle={font700(fontSize * MIGRATION_ERROR_BACK_BUTTON_SCALE, textColor)}
        style={styles.backPlace}
        containerStyle={styles.back}
        onPress={onLogout}
      />
      <View style={styles.card}>
        <Icon name="closeCircle" style={styles.icon} />
        <FastText style={[font700(fontSize * MIGRATION_ERROR_TITLE_SCALE, textColor), styles.title]}>
          {i18n.t('page.MigrationError.title')}
        </FastText>
        <FastText style={[font400(fontSize * MIGRATION_ERROR_SUB_TITLE_SCALE, textColor), styles.subTitle]}>
          {i18n.t('page.MigrationError.subTitle')}
        </FastText>
        <View style={styles.buttons}>
          {buttons.map(({ type, title, isBusy, onPress }, index) => (
            <ButtonMobile
              key={type}
              testID={`migration-${type}`}
              theme={theme}
              title={title}
              titleFontSize={fontSize * MIGRATION_ERROR_BUTTON_SCALE}
              textStyle={index > 0 && styles.secondTitle}
              containerStyle={[styles.button, index > 0 && { backgroundColor: theme.btnBackgroundColorUnfocused }]}
              loading={isBusy}
              onPress={onPress}
            />
          ))}
        </View>
      </View>
    </View>
  )
})

const ICON_SIZE = isTablet ? 68 : 58

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: safeAreaTop },
  backPlace: { alignSelf: 'flex-start' },
  back: { height: isTablet ? 70 : 50, paddingHorizontal: 19, backgroundColor: COLORS.transparent },
  arrow: { width: 12, height: 19, marginRight: 29 },
  card: { paddingHorizontal: isTablet ? '16%' : 30 },
  icon: { alignSelf: 'center', width: ICON_SIZE, height: ICON_SIZE, marginTop: 40, tintColor: COLORS.iconRed },
  title: { textAlign: 'center', marginTop: isTablet ? 10 : 4, marginBottom: isTablet ? 19 : 22 },
  subTitle: { textAlign: 'center' },
  buttons: { marginTop: 20, gap: 22 },
  button: { height: isTablet ? 60 : 38 },
  secondTitle: { color: COLORS.grayscale6 },
})
