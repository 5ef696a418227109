import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { deviceSelect, dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { Icon } from '@/ui/icons/Icon'
import { FastView } from '@/ui/port/FastView'
import { BADGE_RENTED_SCALE } from '@/ui/textScales'
import { tvOrMobile } from '../constants'
import {
  Badge,
  type BadgeProps,
  badgeCorners,
  getBadgeFont,
  NEW_EPISODE_BADGE_COLOR,
  RENTED_BADGE_COLOR,
} from './Badge'

export const getExpiresInText = (days: number): string | undefined => {
  if (days === 0) return i18n.t('page.RecordingsList.expiresToday')
  if (days === 1) return i18n.t('page.RecordingsList.expiresTomorrow')
  return i18n.t('page.RecordingsList.expiresInCountDays', { length: days })
}

interface ExpiresInProps extends Pick<BadgeProps, 'theme' | 'roundedBorder' | 'style'> {
  /** Days. */
  expiresIn: number
}

export const CardBadgeExpiresIn = ({ expiresIn, ...badge }: ExpiresInProps) =>
  expiresIn >= 0 ? <Badge {...badge} color={COLORS.dangerColor} text={getExpiresInText(expiresIn)} /> : null

export const CardBadgeNewEpisode = (badge: Pick<BadgeProps, 'theme' | 'roundedBorder'>) => (
  <Badge {...badge} color={NEW_EPISODE_BADGE_COLOR} text={i18n.t('page.RecordingsList.newEpisode')} />
)

export const CardBadgeRented = memo(({ theme }: Pick<BadgeProps, 'theme'>) => (
  <Badge
    theme={theme}
    color={RENTED_BADGE_COLOR}
    text={i18n.t('rail.badge.rented')}
    roundedBorder="left"
    style={styles.rented}
    textStyle={getBadgeFont(BADGE_RENTED_SCALE, theme, theme.textColor)}
  />
))

export const CardBadgePurchase = memo(({ style }: Pick<BadgeProps, 'style'>) => (
  <FastView testID="cardBadgePurchase" style={[styles.purchase, badgeCorners.left, style]}>
    <Icon name="shoppingCart" style={styles.cart} />
  </FastView>
))

const styles = StyleSheet.create({
  rented: {
    height: 'auto',
    paddingHorizontal: dip(8),
    paddingVertical: deviceSelect({ tv: dip(4), tablet: 2.5, phone: 3 }),
  },
  purchase: {
    backgroundColor: COLORS.grayscale1,
    paddingHorizontal: tvOrMobile(16, 12),
    paddingVertical: tvOrMobile(8, 5),
  },
  cart: { width: tvOrMobile(20, 12), height: tvOrMobile(20, 12) },
})
