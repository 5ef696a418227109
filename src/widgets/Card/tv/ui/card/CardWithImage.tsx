/*
 * Draws an image box with a border that grows outwards on focus, and a text area below that is
 * always present. The picture waits until the screen has been in front once; until then the
 * backdrop and the overlay hold its place. Blur comes from `useSharedCardInfo` and the text style
 * from `getInfoStyle`, both shared with `Card`.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { type ReactNode, useCallback, useState } from 'react'
import { StyleSheet } from 'react-native'
import { COLORS } from '@/ui/colors'
import { FadeInImage } from '@/ui/FadeInImage'
import { FastView } from '@/ui/port/FastView'
import { useSharedCardInfo } from '../../../useSharedCardInfo'
import { CardFocusFrame } from './CardFocusFrame'
import { type CardFrameProps, getInfoStyle } from './hooks/useCard'
import { ScaleView } from './ScaleView'

interface CardWithImageProps extends CardFrameProps {
  childrenImageOverlay?: ReactNode
  /** Drawn below the image. */
  children?: ReactNode
}

/**
 * Goes from false to true once and never back, so a picture stays mounted when another screen
 * covers this one.
 */
const useWasScreenFocused = (): boolean => {
  const navigation = useNavigation()
  const [wasFocused, setWasFocused] = useState(() => navigation.isFocused())
  // `useFocusEffect` runs its callback again whenever the function changes, so `useCallback` keeps
  // it the same between renders.
  useFocusEffect(useCallback(() => setWasFocused(true), []))
  return wasFocused
}

/** The frame of episode cards: the focus border lies around the image, which loads once its screen is in front. */
export const CardWithImage = (props: CardWithImageProps) => {
  const { url, cardImageDimensions, focused = false, childrenImageOverlay, children } = props
  const { width, height } = cardImageDimensions
  const { blurRadius } = useSharedCardInfo(props)
  // The `key` on the image below mounts a new one when the URL changes, so no state of the
  // previous picture carries over.
  const showsImage = useWasScreenFocused()
  return (
    <ScaleView width={width} imageHeight={height} focused={focused}>
      <FastView style={{ height }}>
        <CardFocusFrame focused={focused} style={styles.backdrop}>
          {showsImage && <FadeInImage key={url} source={{ uri: url }} blurRadius={blurRadius} style={styles.image} />}
          {childrenImageOverlay}
        </CardFocusFrame>
      </FastView>
      <FastView style={getInfoStyle(focused)}>{children}</FastView>
    </ScaleView>
  )
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: COLORS.light20 },
  image: { width: '100%', height: '100%' },
})
