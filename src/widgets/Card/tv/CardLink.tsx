/*
 * Draws a link card as one line of title with an optional icon on a plain box, inside the focus
 * frame that `ScaleView` enlarges. `toTitleData` splits the card's title into text and icon name,
 * and the theme's background colour serves both as their foreground.
 */
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { FastView } from '@/ui/port/FastView'
import { RAIL_CARD_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { toTitleData } from '../CardData'
import type { CardPropsTV } from './CardPropsTV'
import { CardFocusFrame } from './ui/card/CardFocusFrame'
import { ScaleView } from './ui/card/ScaleView'

/**
 * Calls no hook itself. `styles` stands further down, which works because it is read at render,
 * not while the module loads.
 */
export const useCardLink = ({ fontSize, backgroundColor }: Theme) => ({
  textStyle: [font600(fontSize * RAIL_CARD_TITLE_SCALE, backgroundColor), styles.text],
})

/** A launcher's link to an application store. */
export const CardLink = ({ card, cardImageDimensions, focused = false, theme }: CardPropsTV) => {
  const { text, iconName } = toTitleData(card.title)
  const { textStyle } = useCardLink(theme)
  return (
    <ScaleView {...cardImageDimensions} focused={focused}>
      <CardFocusFrame focused={focused}>
        <FastView style={styles.box}>
          {iconName && <Icon name={iconName} style={[styles.icon, { tintColor: theme.backgroundColor }]} />}
          <FastText numberOfLines={1} style={textStyle}>
            {text}
          </FastText>
        </FastView>
      </CardFocusFrame>
    </ScaleView>
  )
}

/**
 * `flexShrink` lets a long title give way and be cut at one line instead of pushing past the box.
 */
const styles = StyleSheet.create({
  box: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: dip(10), backgroundColor: COLORS.grayscale5 },
  icon: { marginHorizontal: dip(20) },
  text: { flexShrink: 1 },
})
