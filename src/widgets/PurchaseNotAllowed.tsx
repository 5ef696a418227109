/*
 * Draws a full-width panel with an error icon on the left and a translated title and description
 * beside it. The colours and the base font size come from the theme that is passed in, while the
 * icon, the gap and the padding have a fixed size per platform. It keeps no state and, being
 * memoised, skips a redraw as long as it gets the same theme object.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { styleHelpers } from '@/ui/styleHelpers'
import { DETAILS_PURCHASE_NOT_ALLOW_SCALE, DETAILS_PURCHASE_NOT_ALLOW_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

/** Tells the viewer that nothing can be bought on this device. */
export const PurchaseNotAllowed = memo(({ theme: { fontSize, selectedColor, textColor } }: { theme: Theme }) => (
  <View style={styles.panel} testID="purchaseNotAllowed">
    <Icon name="errorBoldOutline" style={[styles.icon, { tintColor: selectedColor }]} />
    <View style={styleHelpers.flexOne}>
      <FastText style={font700(fontSize * DETAILS_PURCHASE_NOT_ALLOW_TITLE_SCALE, selectedColor)}>
        {i18n.t('page.ProgramDetails.purchaseIsNotAllowedTitle')}
      </FastText>
      <FastText numberOfLines={isTV ? 4 : 0} style={font400(fontSize * DETAILS_PURCHASE_NOT_ALLOW_SCALE, textColor)}>
        {i18n.t('page.ProgramDetails.purchaseIsNotAllowedDescription')}
      </FastText>
    </View>
  </View>
))

/**
 * Used both for the gap between icon and text and for the panel's padding, so the two stay equal.
 */
const SPACING = isTV ? dip(24) : 12
const ICON_SIZE = isTV ? dip(46) : 22

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    width: '100%',
    gap: SPACING,
    padding: SPACING,
    borderRadius: 4,
    backgroundColor: COLORS.light10,
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
})
