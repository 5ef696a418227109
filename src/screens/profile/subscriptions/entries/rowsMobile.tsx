/*
 * Draws the plan and add-on rows for phones and tablets. Both bind their press to the entry's
 * package id and leave the focus props unused. They differ in what can be pressed: a plan has a
 * button of its own, while an add-on is pressable as a whole.
 */
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { isTablet } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { PressableView } from '@/ui/buttons/PressableView'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { SUBSCRIPTIONS_CURRENT_PLAN_NAME_SCALE, SUBSCRIPTIONS_SUBSCRIPTION_NAME_SCALE } from '@/ui/textScales'
import { bindToPackage, type EntryProps } from './EntryProps'

/**
 * Only the button reacts to a press, not the ground around it. The name and the button caption
 * share one font size.
 */
export const UpgradeSubscriptionButtonMobile = (entry: EntryProps) => {
  const { theme, subscription, containerStyle } = entry
  const size = theme.fontSize * SUBSCRIPTIONS_CURRENT_PLAN_NAME_SCALE
  return (
    <View style={[styles.plan, containerStyle]}>
      <FastText style={[styles.title, font700(size, theme.textColor)]}>{subscription.packageData?.title}</FastText>
      <ButtonMobile
        theme={theme}
        title={i18n.t('page.Settings.subscriptions.changePlan')}
        titleFontSize={size}
        containerStyle={[isTablet && styles.tabletButton, { backgroundColor: theme.focusColor }]}
        onPress={bindToPackage(entry).onPress}
      />
    </View>
  )
}

/**
 * The arrow is a mere hint, since the whole row takes the press. The name is held to one line
 * because the row has a fixed height.
 */
export const SubscriptionsButtonMobile = (entry: EntryProps) => {
  const { theme, subscription, containerStyle } = entry
  const font = font700(theme.fontSize * SUBSCRIPTIONS_SUBSCRIPTION_NAME_SCALE, theme.textColor)
  return (
    <PressableView
      testID={`subscription-${entry.index}`}
      style={[styles.row, containerStyle]}
      onPress={bindToPackage(entry).onPress}
    >
      {() => (
        <>
          <FastText numberOfLines={1} style={[styles.title, font]}>
            {subscription.packageData?.title}
          </FastText>
          <Icon name="arrowRight" style={styles.arrow} />
        </>
      )}
    </PressableView>
  )
}

/**
 * The const assertion keeps the literal types; widened to string, these values would not fit the
 * style types once spread.
 */
const spreadRow = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const

/**
 * On a tablet the plan's name and button stand side by side. On a phone the spread of false adds
 * nothing, so they stack in the default column with a gap of 10. The title may shrink, so a long
 * name gives way to the button or arrow beside it.
 */
const styles = StyleSheet.create({
  plan: { ...(isTablet && spreadRow), gap: 10, padding: 15, backgroundColor: COLORS.light10 },
  tabletButton: { width: 256, height: 48 },
  row: { ...spreadRow, height: isTablet ? 52 : 55, paddingHorizontal: 15, backgroundColor: COLORS.light10 },
  title: { flexShrink: 1 },
  arrow: { width: 9, height: 15 },
})
