import { Pressable, StyleSheet, Switch, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { useDataSavingToggle } from '@/player/options/useDataSavingToggle'
import { addAlpha, COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { styleHelpers } from '@/ui/styleHelpers'
import { SETTINGS_MENU_ITEM_SCALE } from '@/ui/textScales'
import { getSettingsTheme } from '@/ui/theme/screenThemes'

export const DataSavingModeSwitch = () => {
  const { dataSaving, setDataSavingMode } = useDataSavingToggle()
  const { fontSize, textColor = COLORS.grayscale6, focusColor = COLORS.green } = getSettingsTheme()
  // In the browser `thumbColor` holds only while the switch is off.
  const thumb = { thumbColor: dataSaving ? focusColor : textColor, activeThumbColor: focusColor }
  return (
    // Pressable, so that a tap on the row toggles the switch instead of closing the panel.
    <Pressable style={styles.row} onPress={() => setDataSavingMode(!dataSaving)} testID="dataSaving">
      <View style={styleHelpers.flexOne}>
        <FastText style={font400(fontSize * SETTINGS_MENU_ITEM_SCALE, textColor)}>
          {i18n.t('page.Profile.dataSavingMode')}
        </FastText>
        <FastText style={[font400(fontSize, textColor), styles.description]}>
          {i18n.t('page.Profile.dataSavingModeDescription')}
        </FastText>
      </View>
      <View pointerEvents="none">
        <Switch
          value={dataSaving}
          {...thumb}
          trackColor={{ true: addAlpha(focusColor, 0.5), false: addAlpha(textColor, 0.5) }}
        />
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 16 },
  description: { opacity: 0.6 },
})
