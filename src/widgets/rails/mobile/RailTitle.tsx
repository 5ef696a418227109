import { StyleSheet } from 'react-native'
import { isTablet } from '@/platform/device'
import { PressableView } from '@/ui/buttons/PressableView'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { FastView } from '@/ui/port/FastView'
import { RAIL_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

/** Brings a title of one line to the height that a finger needs. The cards below take half of it. */
const HIT_SLOP = 16

interface RailTitleProps {
  children: string
  theme: Theme
  /** With it the title gets an arrow. */
  onPress?: (() => void) | undefined
}

export const RailTitle = ({ children, theme, onPress }: RailTitleProps) => {
  const text = (
    <FastText style={[font700(theme.fontSize * RAIL_TITLE_SCALE, theme.textColor), styles.text]}>{children}</FastText>
  )
  if (!onPress) return <FastView style={styles.row}>{text}</FastView>
  return (
    <PressableView testID="railShowMore" style={styles.row} hitSlop={HIT_SLOP} onPress={onPress}>
      {() => (
        <>
          {text}
          <Icon name="arrowRight" style={[styles.arrow, { tintColor: theme.textColor }]} />
        </>
      )}
    </PressableView>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: isTablet ? 25 : 15, marginBottom: 8 },
  text: { flexShrink: 1 },
  arrow: { marginLeft: 10, width: 7.2, height: 11.4 },
})
