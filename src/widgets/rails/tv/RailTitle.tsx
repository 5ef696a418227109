import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'
import { PADDING_LEFT } from '../model/constants'

const TITLE_SCALE = 1.345

export const RailTitle = memo(({ children, theme }: { children: string; theme: Theme }) => (
  <FastText numberOfLines={1} style={[font600(theme.fontSize * TITLE_SCALE, theme.textColor), styles.title]}>
    {children}
  </FastText>
))

const styles = StyleSheet.create({
  title: { flexShrink: 0, marginBottom: dip(20), paddingHorizontal: PADDING_LEFT },
})
