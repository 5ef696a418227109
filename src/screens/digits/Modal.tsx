import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/colors'
import { useModal } from './useModal'

export const Modal = ({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) => {
  const { handleClose, containerStyle } = useModal({ onClose })
  return (
    <View style={styles.frame}>
      <Pressable focusable={false} onPress={handleClose} style={StyleSheet.absoluteFill} testID="modalBackdrop" />
      <View style={containerStyle}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLORS.dark20 },
})
