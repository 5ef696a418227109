import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { EPG_HINTS_HEIGHT } from '@/guide/geometry'
import { dip, isLauncher } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { FastGradient } from '@/ui/port/FastGradient'
import { FastView } from '@/ui/port/FastView'
import { LEAST_TEXT_SIZE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { useEPGHints } from './useEPGHints'

export const HINT_SHADOW_COLORS = ['#00000000', '#00000099'] as const

/** Only a launcher knows which keys its remote control has. */
export const EPGHints = observer(({ theme }: { theme: Theme }) => {
  const { containerStyleMemo, enrichedItems } = useEPGHints(theme, styles.bar, styles.gap)
  if (!isLauncher()) return null

  return (
    <FastView testID="epgHints" style={containerStyleMemo}>
      <FastGradient colors={HINT_SHADOW_COLORS} style={styles.shadow} />
      {enrichedItems.map(({ icon, text, gapStyle }) => (
        <FastView key={icon} style={[styles.hint, gapStyle]}>
          <Icon name={icon} />
          <FastText style={styles.text}>{text}</FastText>
        </FastView>
      ))}
    </FastView>
  )
})

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: EPG_HINTS_HEIGHT,
    paddingTop: dip(6),
    flexDirection: 'row',
    justifyContent: 'center',
  },
  shadow: { position: 'absolute', left: 0, right: 0, top: -20, height: 20 },
  hint: { flexDirection: 'row', alignItems: 'center', height: dip(30), gap: dip(10) },
  gap: { marginRight: dip(56) },
  text: font600(LEAST_TEXT_SIZE, COLORS.light50),
})
