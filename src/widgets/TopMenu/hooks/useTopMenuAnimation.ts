import { StyleSheet, type ViewStyle } from 'react-native'
import { dip } from '@/platform/device'
import { ANIMATION_DURATION, TOP_MENU_HEIGHT } from '../constants'

/** The style of the bar: it shrinks and fades while hidden. */
export const useTopMenuAnimation = (isHidden = false) => [styles.moving, isHidden ? styles.hidden : styles.shown]

const styles = StyleSheet.create({
  moving: {
    transitionProperty: ['height', 'opacity'],
    transitionDuration: `${ANIMATION_DURATION}ms`,
    transitionTimingFunction: 'ease',
  } as ViewStyle,
  shown: { height: TOP_MENU_HEIGHT, opacity: 1 },
  // Not 0: a view without a size can't take the focus.
  hidden: { height: dip(1), opacity: 0 },
})
