/*
 * Provides the common ground of banners and cards: a plain pressable on touch devices, a focusable
 * view on TV. Handlers are bound to the entry's package first, then focus and blur go through a
 * hook that reports whether the tile has focus. That state reaches the content through the
 * children callback and also decides whether the frame is drawn.
 */
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { dip, isTV } from '@/platform/device'
import { FadeInView } from '@/ui/animation/FadeInView'
import { useFocusedState } from '@/ui/buttons/useFocusedState'
import { COLORS } from '@/ui/colors'
import { bindToPackage, type EntryProps } from './EntryProps'

const FRAME_FADE_MS = 100

interface OfferTileProps {
  entry: EntryProps
  group: string
  style: StyleProp<ViewStyle>
  /**
   * A function rather than nodes, because the focus state lives in the tile. It receives false on
   * touch devices.
   */
  children: (isFocused: boolean) => ReactNode
}

/** The pressable ground of a banner or a card, framed while it has the focus. */
export const OfferTile = ({ entry, group, style, children }: OfferTileProps) => {
  // An entry without package data reports package id 0 to its handlers.
  const handlers = bindToPackage(entry)
  const { isFocused, handleFocus, handleBlur } = useFocusedState(handlers)
  const tile = {
    style: [styles.tile, style, entry.containerStyle],
    onPress: handlers.onPress,
    testID: `${group}-${entry.index}`,
  }
  if (!isTV)
    return (
      <Pressable {...tile} role="button" aria-label={entry.subscription.packageData?.title}>
        {children(false)}
      </Pressable>
    )
  // The group and the position as a string form the focus id. Neighbours name their focus targets
  // by the same pair, so the two must be built alike.
  return (
    <FocusableView
      {...tile}
      focusableId={{ group, id: String(entry.index) }}
      nextFocusDown={entry.nextFocusDown}
      nextFocusLeft={entry.nextFocusLeft}
      onFocus={handleFocus}
      onBlur={handleBlur}
    >
      {children(isFocused)}
      {isFocused ? <FadeInView duration={FRAME_FADE_MS} style={styles.frame} /> : null}
    </FocusableView>
  )
}

/** The package's landscape picture, at the size that the suffix asks the image service for. */
export const getOfferImage = ({ subscription }: EntryProps, sizeSuffix: string) => {
  // A missing address stays undefined, which avoids a source such as
  // "undefined/height/74/width/330".
  const url = subscription.packageData?.images['16x9']?.url
  return { uri: url && url + sizeSuffix }
}

/**
 * The frame is positioned absolutely over the content, so gaining focus does not move or shrink
 * anything.
 */
const styles = StyleSheet.create({
  tile: { backgroundColor: COLORS.light10, overflow: 'hidden' },
  frame: { position: 'absolute', inset: 0, borderWidth: dip(8), borderColor: COLORS.grayscale6 },
})
