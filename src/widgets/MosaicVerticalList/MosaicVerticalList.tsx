/*
 * Draws a titled panel with a scrolling list of focusable rows, one for each item from
 * `useMosaicVerticalList`. The hook decides whether the list appears, what the rows say, which one
 * asks for the focus and what a press does; this component adds the looks. Both read stores during
 * the same render, so the observer follows the hook's reads too.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { FocusableView } from '@/focus/FocusableView'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { type MosaicVerticalListProps, useMosaicVerticalList } from './useMosaicVerticalList'

/**
 * Half opaque at the left, where the texts begin, and fading to nothing at the right edge.
 */
const SHADE = ['rgba(36, 37, 64, 0.5)', 'rgba(36, 37, 64, 0)'] as const
/**
 * Gradient points are fractions of the panel's size, so with equal `y` the colours run
 * horizontally.
 */
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

/** The streams of a mosaic event, along the bottom of a television screen. */
export const MosaicVerticalList = observer((props: MosaicVerticalListProps) => {
  const items = useMosaicVerticalList(props)
  // Undefined hides the panel, but an empty array does not: the title then stands above an empty
  // list.
  if (!items) return null
  return (
    <LinearGradient colors={SHADE} start={LEFT} end={RIGHT} style={styles.panel}>
      <FastText style={styles.title}>{i18n.t('page.mosaic.choosestream')}</FastText>
      <ScrollView showsVerticalScrollIndicator={false}>
        {items.map(({ id, text, icon, isIconVisible, requestFocus, onPress }) => (
          <FocusableView
            key={id}
            focusableId={{ group: FocusableGroups.mosaicHiddenList, id }}
            requestFocus={requestFocus}
            onPress={onPress}
            style={styles.item}
            focusedStyle={{ backgroundColor: props.theme.focusColor }}
          >
            {icon ? <Icon name={icon} style={[styles[icon], !isIconVisible && styles.invisible]} /> : null}
            <FastText style={styles.text} numberOfLines={1}>
              {text}
            </FastText>
          </FocusableView>
        ))}
      </ScrollView>
    </LinearGradient>
  )
})

/**
 * `play` and `tick` are looked up as `styles[icon]`, so these keys must match the icon names that
 * the hook returns. `invisible` makes an icon transparent instead of removing it, which keeps the
 * texts of the rows aligned.
 */
const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0, height: dip(452), paddingBottom: dip(54) },
  title: { ...font700(35, COLORS.grayscale6), marginLeft: dip(100), marginTop: dip(40), marginBottom: dip(24) },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: dip(20),
    width: dip(1050),
    height: dip(60),
    marginLeft: dip(80),
    paddingHorizontal: dip(20),
    borderRadius: dip(4),
  },
  play: { width: dip(28.5), height: dip(20.25) },
  tick: { width: dip(30), height: dip(22) },
  invisible: { tintColor: COLORS.transparent },
  text: { ...font400(29, COLORS.grayscale6), flexShrink: 1 },
})
