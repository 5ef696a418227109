/*
 * Renders a rail as a vertical list with several columns on phones and tablets. The state comes
 * ready-made from `useGrid`: the list keeps the items and the column count, and passes the rest on
 * to the cells. A cell reports itself visible by being mounted, so the list's window also decides
 * how far ahead the rail loads. The list is held in a ref, because both another rail and a tab
 * press scroll it back to the top.
 */
import type { RailStoreV2 } from '@integration'
import { useEffect, useRef } from 'react'
import { FlatList, Keyboard, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { useActiveTabPress } from '@/navigation/activeTabPress'
import { isTablet } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font600, font700 } from '@/ui/fonts'
import { GRID_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import {
  GRID_HORIZONTAL_PADDING,
  GRID_TITLE_BOTTOM_PADDING,
  GRID_TITLE_TOP_PADDING,
  SPACE_BETWEEN_GRID_ITEMS,
  SPACE_BETWEEN_GRID_ROWS,
} from '../constants'
import { GridLogo } from '../GridLogo'
import { GridCell } from './GridCell'
import type { GridListItem, GridState } from './useGrid'

/** In screen heights. Every mounted cell makes its page load. */
const WINDOW_SIZE = 5

const titleFont = isTablet ? font600 : font700

/**
 * `store` has to be the rail that went into `useGrid`: the columns and the card width were worked
 * out from it, while the cells read the image proportions and the card type from `store`.
 */
interface GridProps extends GridState {
  theme: Theme
  store: RailStoreV2
  logo?: string | undefined
  /**
   * Without it no title is drawn, even if `title` is set.
   */
  withTitle?: boolean | undefined
  /** The rail's name by default. */
  title?: string | undefined
  titleStyle?: StyleProp<TextStyle>
}

/**
 * A placeholder's key is its index, so the key changes once a loaded item with another id takes
 * its place.
 */
const keyExtractor = ({ id }: GridListItem) => String(id)

export const Grid = (props: GridProps) => {
  // `cell` keeps the card width, the two handlers, the store and the theme. `GridCell` is
  // memoised, so a value added here that is new on each render would make all mounted cells draw
  // again.
  const { items, numOfItemsInRow, watchedProperties, logo, withTitle, title, titleStyle, ...cell } = props
  const { store, theme } = cell
  const titleSize = theme.fontSize * GRID_TITLE_SCALE

  const list = useRef<FlatList<GridListItem>>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another rail starts at the top.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [store])

  // Unlike the jump for another rail, this scroll is animated, which is the list's default.
  useActiveTabPress(() => list.current?.scrollToOffset({ offset: 0 }))

  // `logo` is a string, so `&&` would put an empty one straight into the `View`, where React
  // Native allows no text. The ternary gives null instead.
  const header = (
    <View style={styles.header}>
      {logo ? <GridLogo uri={logo} /> : null}
      {withTitle && (
        <FastText style={[titleFont(titleSize, theme.textColor), styles.title, titleStyle]}>
          {title ?? store.name}
        </FastText>
      )}
    </View>
  )

  // `FlatList` skips a render when its props are shallowly equal, so `extraData` gives it one more
  // value to compare besides `items`.
  return (
    <FlatList
      ref={list}
      // A list can't change its number of columns.
      key={numOfItemsInRow}
      data={items}
      extraData={watchedProperties}
      keyExtractor={keyExtractor}
      renderItem={({ item, index }) => <GridCell {...cell} item={item} index={index} />}
      numColumns={numOfItemsInRow}
      initialNumToRender={2 * numOfItemsInRow}
      maxToRenderPerBatch={3 * numOfItemsInRow}
      windowSize={WINDOW_SIZE}
      ListHeaderComponent={header}
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.content, { paddingBottom: titleSize + 2 * SPACE_BETWEEN_GRID_ROWS }]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={Keyboard.dismiss}
      testID="grid"
    />
  )
}

/**
 * The header lies inside the content's padding, so its half adds up to one whole
 * `GRID_HORIZONTAL_PADDING` from the edge, while the cards start at half of it.
 */
const styles = StyleSheet.create({
  // The card width leaves room for the padding once, so each side gets half.
  content: { paddingHorizontal: GRID_HORIZONTAL_PADDING / 2 },
  row: { columnGap: SPACE_BETWEEN_GRID_ITEMS },
  header: { alignItems: 'flex-start', paddingHorizontal: GRID_HORIZONTAL_PADDING / 2 },
  title: { paddingTop: GRID_TITLE_TOP_PADDING, paddingBottom: GRID_TITLE_BOTTOM_PADDING },
})
