import { observer } from 'mobx-react-lite'
import { memo, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { epgStore } from '@/guide/EpgStore'
import { EPG_GRID_TOP, EPG_INFO_CARD_HEIGHT, EPG_LIVE_INDICATOR_LINE_WIDTH, getEpgCenterX } from '@/guide/geometry'
import { getLiveIndicatorOffset } from '@/guide/offsets'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import { TranslatedView } from '@/ui/port/TranslatedView'
import { translateBy } from '@/ui/port/TranslatedViewProps'

const LABEL = isTV ? { width: dip(100), height: dip(41), top: -dip(39) } : { width: 50, height: 22, top: -1 }

const HEIGHT_ABOVE_GRID = isTV ? EPG_INFO_CARD_HEIGHT + dip(24) : 24

/** A vertical line at the present, which moves with the grid. */
const NowLine = observer(({ style, children }: { style: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <TranslatedView
    style={[
      [styles.line, style, { left: getEpgCenterX() + getLiveIndicatorOffset() }],
      translateBy(epgStore.horizontalOffsetValue, true),
    ]}
  >
    {children}
  </TranslatedView>
))

export const EPGLiveIndicator = observer(() => (
  <NowLine style={styles.aboveGrid}>
    <FastView testID="epgLiveIndicator" style={styles.label}>
      <FastText allowFontScaling={false} style={styles.text}>
        {i18n.t('page.Program.live')}
      </FastText>
    </FastView>
  </NowLine>
))

export const EPGLiveIndicatorLine = memo(() => <NowLine style={styles.throughGrid} />)

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    width: EPG_LIVE_INDICATOR_LINE_WIDTH,
    backgroundColor: COLORS.grayscale6,
    pointerEvents: 'none',
  },
  aboveGrid: { top: EPG_GRID_TOP - HEIGHT_ABOVE_GRID, height: HEIGHT_ABOVE_GRID },
  throughGrid: { top: EPG_GRID_TOP, bottom: 0 },
  label: {
    ...LABEL,
    position: 'absolute',
    left: (EPG_LIVE_INDICATOR_LINE_WIDTH - LABEL.width) / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: dip(4),
    backgroundColor: COLORS.grayscale6,
  },
  text: font700(isTV ? 29 : 15, COLORS.grayscale1),
})
