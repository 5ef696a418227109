/*
 * Draws one language setting for phones and tablets: a caption above a box with the current
 * language and a button to change it. The component keeps no state and leaves the change to
 * `onPress`. Text sizes are multiples of the theme's font size, so they grow and shrink together.
 */
import type { Language } from '@integration'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { isTablet } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { addAlpha, COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { LANGUAGE_BUTTON_TEXT_SCALE, LANGUAGE_SECTION_NAME_SCALE, LANGUAGE_SELECTED_NAME_SCALE } from '@/ui/textScales'
import { isDrovi } from '@/ui/theme/isDrovi'
import type { Theme } from '@/ui/theme/Theme'
import { getLanguageName } from '../languageKinds'

interface LanguageContainerProps {
  /**
   * When undefined, the caption element is still drawn, but without text.
   */
  sectionName: string | undefined
  /** The current language comes first. */
  dataList: readonly Language[]
  /**
   * Runs when the change button is pressed; it gets no language, so the caller must know which row
   * it belongs to.
   */
  onPress: () => void
  theme: Theme
}

export const LanguageContainer = ({ sectionName, dataList, onPress, theme }: LanguageContainerProps) => {
  const { fontSize, textColor } = theme
  // The theme's own button colour is used when `isDrovi()` holds; otherwise the button is a grey
  // at 0.2 opacity.
  const backgroundColor = isDrovi() ? theme.btnBackgroundColorUnfocused : addAlpha(COLORS.grayscale6, 0.2)
  return (
    <>
      <FastText style={[font400(fontSize * LANGUAGE_SECTION_NAME_SCALE, textColor), styles.caption]}>
        {sectionName?.toUpperCase()}
      </FastText>
      <View style={styles.box}>
        <FastText style={font600(fontSize * LANGUAGE_SELECTED_NAME_SCALE, textColor)}>
          {getLanguageName(dataList[0])}
        </FastText>
        <ButtonMobile
          theme={theme}
          title={i18n.t('page.Languages.Change')}
          titleFontSize={fontSize * LANGUAGE_BUTTON_TEXT_SCALE}
          containerStyle={[isTablet && styles.tabletButton, { backgroundColor }]}
          onPress={onPress}
        />
      </View>
    </>
  )
}

/**
 * Worked out once, when the module loads. On a phone the spread of `false` adds nothing and the
 * box stacks its content; on a tablet the name and button share a row.
 */
const styles = StyleSheet.create({
  caption: { opacity: 0.8, marginTop: 30, marginBottom: 6 },
  box: {
    gap: 10,
    padding: 15,
    backgroundColor: COLORS.light10,
    ...(isTablet && { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  },
  tabletButton: { height: 48, minWidth: 200 },
})
