/*
 * Shows the typed text, or a faint placeholder, in large letters beside a search icon. It takes no
 * input itself: the text comes in as a prop, and a long one goes through `keepEnd` to fit the
 * single line.
 */
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { addAlpha, COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { FastView } from '@/ui/port/FastView'
import { keepEnd } from '@/utils/keepEnd'
import { SEARCH_GRID_PADDING_HORIZONTAL } from '../constants'
import type { SearchState } from '../hooks/useSearch'

const TEXT_SCALE = 3
const PLACEHOLDER_ALPHA = 0.3
/** About as many as the line shows. */
const MAX_SHOWN_CHARACTERS = 21
/** Room for the letters that reach below the line, in a bar that stays 100 high. */
const TEXT_HEIGHT = dip(120)

export const SearchBar = (props: Pick<SearchState, 'theme' | 'searchText' | 'isPlaceholder'>) => {
  const { theme, searchText, isPlaceholder } = props
  // The default covers only a theme without a text colour, and icon and text then share the grey.
  const { textColor = COLORS.grayscale6 } = theme
  // Keeps the same style array from letter to letter, so typing gives the icon no new style.
  const iconStyle = useMemo(() => [styles.icon, { tintColor: textColor }], [textColor])
  // A theme font size of 20 gives letters of 60, at an alpha of 0.3 for the placeholder and 1 for
  // typed text.
  const font = font700(TEXT_SCALE * theme.fontSize, addAlpha(textColor, isPlaceholder ? PLACEHOLDER_ALPHA : 1))
  return (
    <FastView style={styles.bar}>
      <Icon name="search" style={iconStyle} />
      <FastText numberOfLines={1} style={[font, styles.text]} testID="searchText">
        {isPlaceholder ? i18n.t('page.search.placeholder') : keepEnd(searchText, MAX_SHOWN_CHARACTERS)}
      </FastText>
    </FastView>
  )
}

/**
 * The text is 120 high with margins of -10 above and below, so it takes up 100 in the row.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: SEARCH_GRID_PADDING_HORIZONTAL,
    marginRight: dip(100),
  },
  icon: { width: dip(60), height: dip(60) },
  text: { flex: 1, marginLeft: dip(19), height: TEXT_HEIGHT, lineHeight: TEXT_HEIGHT, marginVertical: -dip(10) },
})
