/*
 * Lays out a header row of three parts: left side, middle and right side. Each part picks one
 * thing to show from the props: a button, logo or title first, else the content that the caller
 * passed in. The back button hands over to `pressBackArrow`, while the profile button runs
 * `openProfile`.
 */
import type { ReactNode } from 'react'
import { Keyboard, Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { pressBackArrow } from '@/navigation/pressBackArrow'
import { Screens } from '@/navigation/Screens'
import { isTablet, safeAreaTop } from '@/platform/device'
import { muteVideo } from '@/player/control/volume'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { MOBILE_HEADER_HEIGHT } from '@/ui/layout'
import type { Theme } from '@/ui/theme/Theme'
import { CustomerLogo } from './CustomerLogo'

export interface MobileHeaderProps {
  theme: Theme
  /**
   * Wins over `centerContent`; an empty string counts as no title.
   */
  title?: string | undefined
  /** Wins over the logo, which wins over `leftContent`. */
  withBackBtn?: boolean | undefined
  withCustomerLogo?: boolean | undefined
  /**
   * Wins over `rightContent`.
   */
  withProfileBtn?: boolean | undefined
  leftContent?: ReactNode
  centerContent?: ReactNode
  rightContent?: ReactNode
  headerStyles?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  /**
   * Applied after the button's own style, so a padding or margin given here replaces the one that
   * forms the touch target.
   */
  backButtonContainerStyle?: StyleProp<ViewStyle>
}

const ICON_SIZE = 24
/** Around an icon, for a touch target of 44 points. Padding, because the browser ignores `hitSlop`. */
const TOUCH_PADDING = 10

/**
 * Calls `muteVideo` before the profile screen opens, and closes a keyboard that the screen left
 * behind may have had open.
 */
const openProfile = () => {
  muteVideo()
  navigationServices.navigate(Screens.ProfileScreen)
  Keyboard.dismiss()
}

/** The header row of phones and tablets. */
export const MobileHeader = (props: MobileHeaderProps) => {
  const { theme, title, withBackBtn, withCustomerLogo, withProfileBtn } = props
  // The flag decides, not the logo: with `withCustomerLogo` set but no logo in the store, the left
  // side stays empty and `leftContent` is not used instead.
  const logoOrContent = withCustomerLogo ? <CustomerLogo /> : props.leftContent
  return (
    <View style={[styles.row, { backgroundColor: theme.backgroundColor }, props.headerStyles]}>
      <View style={styles.side}>
        {withBackBtn ? (
          <Pressable
            onPress={pressBackArrow}
            style={[styles.button, props.backButtonContainerStyle]}
            role="button"
            aria-label={i18n.t('common.back')}
            testID="headerBack"
          >
            <Icon name="arrowLeft" style={styles.icon} />
          </Pressable>
        ) : (
          logoOrContent
        )}
      </View>
      {title ? (
        <FastText numberOfLines={1} allowFontScaling={false} style={[styles.title, props.titleStyle]}>
          {title}
        </FastText>
      ) : (
        props.centerContent
      )}
      <View style={[styles.side, styles.end]}>
        {withProfileBtn ? (
          <Pressable
            onPress={openProfile}
            style={styles.button}
            role="button"
            aria-label={i18n.t('page.Settings.title')}
            testID="headerProfile"
          >
            <Icon name="profile" style={styles.icon} />
          </Pressable>
        ) : (
          props.rightContent
        )}
      </View>
    </View>
  )
}

/**
 * The row's height includes its top padding, so `MOBILE_HEADER_HEIGHT` has to cover the safe area
 * as well as the content. `box-none` lets touches on empty parts reach what lies beneath. The
 * button's negative margin cancels its padding in the layout: it takes up 24 points but reacts on
 * 44. A long title shrinks before the sides do.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: MOBILE_HEADER_HEIGHT,
    paddingTop: safeAreaTop,
    paddingHorizontal: isTablet ? 25 : 16,
    pointerEvents: 'box-none',
  },
  // Both sides have the same basis, which keeps the middle centred.
  side: { flexDirection: 'row', alignItems: 'center', flexGrow: 1, flexBasis: 50, pointerEvents: 'box-none' },
  end: { justifyContent: 'flex-end' },
  button: { padding: TOUCH_PADDING, margin: -TOUCH_PADDING },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  title: { ...font700(isTablet ? 22 : 17, COLORS.grayscale6), flexShrink: 1, textAlign: 'center' },
})
