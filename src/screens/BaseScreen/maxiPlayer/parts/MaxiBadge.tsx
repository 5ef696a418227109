/*
 * Centres a rounded badge, with an icon and an optional text, across its whole parent.
 * MaxiAgeRestriction and MaxiPause wrap it and choose the icon, colour and text. The overlay takes
 * no touches, so a press on it reaches what lies below.
 */
import { StyleSheet, View } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'

/**
 * Other measures follow from it: at 48 the icon is 24 wide, the corners have a radius of 24 and
 * the side padding is 12.
 */
const BADGE_SIZE = isTV ? dip(96) : 48

interface MaxiBadgeProps {
  icon: IconName
  /** Of the badge. A bright picture needs a dark one. */
  color?: string
  /**
   * Undefined or empty leaves the icon alone in the badge.
   */
  text?: string | undefined
  testID: string
}

/** Says over the video, or in its place, why nothing moves there. */
export const MaxiBadge = ({ icon, color = COLORS.light10, text, testID }: MaxiBadgeProps) => (
  <View style={styles.overlay} testID={testID}>
    <View style={[styles.badge, { backgroundColor: color }]}>
      <Icon name={icon} style={styles.icon} />
      {text ? <FastText style={styles.text}>{text}</FastText> : null}
    </View>
  </View>
)

/**
 * On TV the badge stands in the middle; elsewhere it stands 40 below the top, which leaves the
 * bottom to the texts.
 */
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: isTV ? 'center' : 'flex-start',
    paddingTop: isTV ? 0 : 40,
    pointerEvents: 'none',
  },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: dip(14),
    height: BADGE_SIZE,
    paddingHorizontal: isTV ? dip(40) : BADGE_SIZE / 4,
    borderRadius: BADGE_SIZE / 2,
  },
  icon: { width: BADGE_SIZE / 2, height: BADGE_SIZE / 2 },
  text: font700(40, COLORS.grayscale6),
})
