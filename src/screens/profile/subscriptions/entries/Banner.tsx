/*
 * Shows an offer as a full-width picture inside the shared tile, which supplies press, focus and
 * frame. The picture looks the same with and without focus, so the render callback ignores its
 * argument.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { FadeInImage } from '@/ui/FadeInImage'
import { IMAGE_URL_PREFIX_NO_STRETCH } from '@/ui/layout'
import type { EntryProps } from './EntryProps'
import { getOfferImage, OfferTile } from './OfferTile'

export const Banner = memo((entry: EntryProps) => (
  <OfferTile entry={entry} group={FocusableGroups.subscriptionsBanners} style={styles.banner}>
    {() => (
      <FadeInImage source={getOfferImage(entry, IMAGE_URL_PREFIX_NO_STRETCH)} resizeMode="cover" style={styles.image} />
    )}
  </OfferTile>
))

/**
 * The height follows from the width: a banner 1140 wide is 200 high.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 5.7 },
  image: { width: '100%', height: '100%' },
})
