import { NavigationContext } from '@react-navigation/native'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { FocusLayerContext } from '@/focus/FocusLayer'
import { FocusScope } from '@/focus/FocusScope'
import { useLatest } from '@/hooks/useLatest'
import { useBackButton } from '@/platform/back/useBackButton'
import { dip } from '@/platform/device'
import { PopupFrame, type PopupProps } from './PopupFrame'

/** A popup that fills its parent. Without `onRequestClose` it leaves Back to the screen. */
export const PopupContainerNoModal = ({ onRequestClose, contentContainerStyle, ...frame }: PopupProps) => {
  const navigation = use(NavigationContext)
  const close = useLatest(onRequestClose)
  useBackButton(() => {
    // Back belongs to a route that has opened above this one.
    if (!close.current || navigation?.isFocused() === false) return false
    close.current()
    return true
  })

  // Outside the focus system a scope would cover all screens, also those opened later.
  const Scope = use(FocusLayerContext) ? FocusScope : View
  return (
    <Scope style={StyleSheet.absoluteFill}>
      <PopupFrame {...frame} contentContainerStyle={[styles.box, contentContainerStyle]} />
    </Scope>
  )
}

const styles = StyleSheet.create({
  box: { paddingBottom: dip(87) },
})
