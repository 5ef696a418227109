/*
 * Shows an offer as a card with title, description, picture, price and a button look-alike. The
 * shared tile around it takes the press and tracks focus, then passes the focus state down through
 * the render callback. Text sizes are the theme's font size times a scale for each role.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { formatPrice } from '@/localization/formatPrice'
import { deviceSelect, dip, isTablet, isTV } from '@/platform/device'
import { FadeInImage } from '@/ui/FadeInImage'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import {
  SUBSCRIPTION_CARD_DESC_SCALE,
  SUBSCRIPTION_CARD_PRICE_DESC_SCALE,
  SUBSCRIPTION_CARD_PRICE_SCALE,
  SUBSCRIPTION_CARD_TITLE_SCALE,
} from '@/ui/textScales'
import { DummyButton } from './DummyButton'
import type { EntryProps } from './EntryProps'
import { getOfferImage, OfferTile } from './OfferTile'

/**
 * The proportions match the image style below: 311 / 74 is about 4.2 on tablets, 330 / 74 about
 * 4.45 on phones, and TV uses the same 572 by 127 as its box. Change both together, or the cover
 * mode crops the picture.
 */
const IMAGE_SIZE = deviceSelect({
  tv: '/height/127/width/572',
  tablet: '/height/74/width/311',
  phone: '/height/74/width/330',
})

/**
 * The memo compares props by identity, so a card is skipped only if its handlers, styles and focus
 * targets are the same objects as before.
 */
export const Card = memo((entry: EntryProps) => {
  const { theme, subscription } = entry
  const { fontSize, textColor } = theme
  // The empty object lets a subscription without package data render with blank texts instead of
  // throwing.
  const { title, description, priceDescription } = subscription.packageData ?? {}
  // Built outside the render callback because nothing here depends on focus. When the tile's focus
  // state changes, React meets the same element again and updates just the button. The price is
  // tested against undefined, so an amount of 0 is still shown.
  const offer = (
    <>
      <FastText numberOfLines={1} style={[styles.text, font700(fontSize * SUBSCRIPTION_CARD_TITLE_SCALE, textColor)]}>
        {title}
      </FastText>
      <FastText
        numberOfLines={2}
        style={[styles.text, styles.description, font400(fontSize * SUBSCRIPTION_CARD_DESC_SCALE, textColor)]}
      >
        {description}
      </FastText>
      <FadeInImage source={getOfferImage(entry, IMAGE_SIZE)} resizeMode="cover" style={styles.image} />
      {subscription.price?.amount === undefined ? null : (
        <View style={styles.price}>
          <FastText style={font700(fontSize * SUBSCRIPTION_CARD_PRICE_SCALE, textColor)}>
            {formatPrice(subscription.price)}
          </FastText>
          {priceDescription ? (
            <FastText style={font400(fontSize * SUBSCRIPTION_CARD_PRICE_DESC_SCALE, textColor)}>
              {`/ ${priceDescription}`}
            </FastText>
          ) : null}
        </View>
      )}
    </>
  )
  return (
    <OfferTile entry={entry} group={FocusableGroups.subscriptionsCards} style={styles.card}>
      {isFocused => (
        <>
          {offer}
          <DummyButton theme={theme} focused={isFocused} />
        </>
      )}
    </OfferTile>
  )
})

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    ...(isTV ? { height: dip(580), justifyContent: 'center', gap: dip(22) } : { paddingTop: 20, gap: 12 }),
  },
  text: { maxWidth: '100%', paddingHorizontal: isTV ? dip(32) : 15, textAlign: 'center' },
  // Two lines, so that the pictures of neighbouring cards are level.
  description: deviceSelect({ tv: { height: dip(78) }, tablet: { minHeight: 46 }, phone: {} }),
  image: isTV
    ? { width: dip(572), maxWidth: '100%', height: dip(127) }
    : { width: '100%', aspectRatio: isTablet ? 4.2 : 4.45 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: dip(6) },
})
