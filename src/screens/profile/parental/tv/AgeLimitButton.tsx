import { StyleSheet, View } from 'react-native'
import { MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { ButtonV2, type ButtonV2Props } from '@/ui/buttons/ButtonV2'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { isDrovi } from '@/ui/theme/isDrovi'
import type { Theme } from '@/ui/theme/Theme'
import { getAgeBackground, getAgeFontSize, getAgeLabel } from '../ageLooks'

interface AgeLimit {
  age: string
  /** Lit: at or before the current limit. */
  isRestricted: boolean
  theme: Theme
  group: string
}

interface AgeLimitButtonProps
  extends AgeLimit,
    Pick<ButtonV2Props, 'requestFocus' | 'onPress' | 'nextFocusLeft' | 'nextFocusDown' | 'onBlur'> {
  /** Shows a caption while it has the focus. */
  showFocusedView: boolean
}

export const useAgeLimitButton = ({ age, isRestricted, theme, group }: AgeLimit) => ({
  title: getAgeLabel(age),
  buttonContainerStyle: [styles.circle, getAgeBackground(isRestricted, theme)],
  textStyle: { color: isDrovi() ? COLORS.grayscale6 : theme.btnTextColor },
  titleFontSize: getAgeFontSize(age, theme),
  focusedTextStyle: { color: theme.btnTextColor },
  focusableId: { group, id: age },
  nextFocusUp: MENU_FOCUSABLE_CREDENTIALS,
})

export const AgeLimitButton = ({ age, isRestricted, group, showFocusedView, ...button }: AgeLimitButtonProps) => {
  const { buttonContainerStyle, ...look } = useAgeLimitButton({ age, isRestricted, group, theme: button.theme })
  return (
    <ButtonV2
      {...button}
      {...look}
      containerStyle={buttonContainerStyle}
      testID={`age-${age}`}
      focusedChildren={
        showFocusedView && (
          <View style={styles.captionRow}>
            <FastText style={styles.caption} numberOfLines={2}>
              {i18n.t('page.Parental.setAgeLimit')}
            </FastText>
          </View>
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  circle: { height: dip(100), minWidth: dip(100), paddingHorizontal: dip(10), borderRadius: dip(50) },
  // Wider than the circle: "Festlegen" is one word.
  captionRow: { position: 'absolute', top: dip(105), left: -dip(50), right: -dip(50), alignItems: 'center' },
  caption: { ...font400(24, COLORS.grayscale6), textAlign: 'center' },
})
