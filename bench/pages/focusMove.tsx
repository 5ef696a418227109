import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { registerRootComponent } from 'expo'
import { memo, useCallback, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { FocusableView } from '../../src/focus/FocusableView'
import { rcu } from '../../src/focus/keys/rcu'
import { withFocus } from '../../src/focus/withFocus'
import FocusableList from '../../src/ui/focusableList/FocusableList'
import type { ListItemInfo } from '../../src/ui/focusableList/FocusableListProps'

const ROWS = Array.from({ length: 10 }, (_, row) => row)
const CARDS = Array.from({ length: 20 }, (_, card) => card)
const CARD_WIDTH = 52
const GAP = 10

declare global {
  /** How many cards have been drawn since the page was opened. */
  var drawnCards: number
}
globalThis.drawnCards = 0

/** Every card can hold the focus. */
const Card = memo(({ row, card }: { row: number; card: number }) => {
  globalThis.drawnCards += 1
  return (
    <FocusableView
      focusableId={{ group: `row${row}`, id: String(card) }}
      requestFocus={row + card === 0}
      style={styles.card}
      focusedStyle={styles.focusedCard}
    >
      <Text style={styles.text}>{`${row}-${card}`}</Text>
    </FocusableView>
  )
})

const CardsPage = () => (
  <View style={styles.page}>
    {ROWS.map(row => (
      <View key={row} style={styles.row}>
        {CARDS.map(card => (
          <Card key={card} row={row} card={card} />
        ))}
      </View>
    ))}
  </View>
)

const ListCard = memo(({ item, focused }: { item: number; focused: boolean }) => {
  globalThis.drawnCards += 1
  return (
    <View style={[styles.card, focused && styles.focusedCard]}>
      <Text style={styles.text}>{item}</Text>
    </View>
  )
})

const renderCard = ({ item, focused }: ListItemInfo<number, undefined>) => <ListCard item={item} focused={focused} />

/** Each row holds the focus for its cards and slides. */
const List = memo(({ row }: { row: number }) => {
  const [index, setIndex] = useState(0)
  const [isFocused, setIsFocused] = useState(false)
  const onFocus = useCallback(() => setIsFocused(true), [])
  const onBlur = useCallback(() => setIsFocused(false), [])
  return (
    <FocusableList
      horizontal
      data={CARDS}
      renderItem={renderCard}
      isFocused={isFocused}
      focusedItemIndex={index}
      setFocusedItemIndex={setIndex}
      itemsFitInScreen={8}
      estimatedItemSize={CARD_WIDTH}
      spaceBetweenItem={GAP}
      focusableId={{ group: 'lists', id: String(row) }}
      requestFocus={row === 0}
      onFocus={onFocus}
      onBlur={onBlur}
    />
  )
})

const ListsPage = () => (
  <View style={styles.page}>
    {ROWS.map(row => (
      <List key={row} row={row} />
    ))}
  </View>
)

const Stack = createNativeStackNavigator()
const Screen = withFocus(location.hash === '#lists' ? ListsPage : CardsPage, 'FocusMove')

rcu.init()
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="FocusMove" component={Screen} />
    </Stack.Navigator>
  </NavigationContainer>
))

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#111' },
  row: { flexDirection: 'row' },
  card: { width: CARD_WIDTH, height: 60, margin: GAP / 2, backgroundColor: '#333' },
  focusedCard: { backgroundColor: '#0a6' },
  text: { color: '#fff', fontSize: 14 },
})
