import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { FastGradient } from '@/ui/port/FastGradient'
import { GRADIENT_COLORS } from '../constants'

const [DARK, CLEAR] = GRADIENT_COLORS
const MIRRORED_COLORS = [CLEAR, DARK] as const

export const ZapperGradients = () => (
  <>
    <FastGradient horizontal colors={GRADIENT_COLORS} style={styles.left} />
    <FastGradient horizontal colors={MIRRORED_COLORS} style={styles.right} />
  </>
)

const styles = StyleSheet.create({
  left: { position: 'absolute', top: 0, bottom: 0, left: 0, width: dip(664) },
  right: { position: 'absolute', top: 0, bottom: 0, right: 0, width: dip(313) },
})
