/*
 * Draws a lock badge over its parent: centred on television, near the top elsewhere. The rating
 * appears beside the lock on television alone, and not when it is absent or 0.
 */
import { StyleSheet, View } from 'react-native'
import { dip, isTV } from '../../../platform/device'
import { COLORS } from '../../../ui/colors'
import { FastText } from '../../../ui/FastText'
import { font700 } from '../../../ui/fonts'
import { Icon } from '../../../ui/icons/Icon'

/**
 * Icon, padding and corners derive from this size. Off television, a 24-point icon with 12 on
 * either side makes 48, a circle.
 */
const BADGE_SIZE = isTV ? dip(96) : 48

/** The lock in place of a video that needs the PIN. */
export const MaxiAgeRestriction = ({ parentalRating }: { parentalRating?: number }) => (
  <View style={styles.overlay} testID="maxiLock">
    <View style={styles.badge}>
      <Icon name="lock" style={styles.icon} />
      {isTV && parentalRating ? <FastText style={styles.rating}>{`${parentalRating}+`}</FastText> : null}
    </View>
  </View>
)

/**
 * The overlay covers its whole parent, so it ignores touches to leave what lies beneath it usable.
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
    backgroundColor: COLORS.light10,
  },
  icon: { width: BADGE_SIZE / 2, height: BADGE_SIZE / 2 },
  rating: font700(40, COLORS.grayscale6),
})
