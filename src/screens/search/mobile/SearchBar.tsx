/*
 * Renders the phone's search field with its clear and search buttons. The field keeps its own copy
 * of the text, reports each change through `onInput`, and asks for an immediate search when it
 * loses the focus. The search button therefore starts nothing itself: it dismisses the keyboard,
 * which blurs the field, and the blur fires the search.
 */
import { useEffect, useRef, useState } from 'react'
import { Keyboard, Pressable, StyleSheet, type TextInput, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { COLORS } from '@/ui/colors'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { TextInputMobile } from '@/ui/TextInput'
import { GRID_HORIZONTAL_PADDING } from '@/widgets/grid/constants'
import type { SearchState } from '../hooks/useSearch'

type SearchBarProps = Pick<SearchState, 'theme' | 'searchText' | 'onInput' | 'fireImmediateSearch'>

export const SearchBar = ({ theme, searchText, onInput, fireImmediateSearch }: SearchBarProps) => {
  // `searchText` only seeds this state. A later change of the prop doesn't reach the field, so
  // edits have to go through `change`.
  const [text, setText] = useState(searchText)
  const [isCaretShown, setIsCaretShown] = useState(false)
  const field = useRef<TextInput>(null)

  useEffect(() => {
    // The keyboard can be closed while the field keeps its focus, as with Android's back button.
    // No blur comes then, so the caret is hidden from here.
    const subscription = Keyboard.addListener('keyboardDidHide', () => setIsCaretShown(false))
    return () => subscription.remove()
  }, [])

  // Typing and clearing share this path, which keeps the shown text and the search's input in
  // step.
  const change = (next: string) => {
    setText(next)
    onInput(next)
  }
  const clear = () => {
    change('')
    // Keeps the field ready for a new text after the clear button has vanished along with the old
    // one.
    field.current?.focus()
  }

  const { fontFamily, fontSize, color } = font400(theme.fontSize, theme.textColor)
  return (
    <View style={[styles.bar, { backgroundColor: theme.btnBackgroundColorUnfocused }]}>
      <TextInputMobile
        ref={field}
        theme={theme}
        value={text}
        placeholder={i18n.t('page.search.placeholder')}
        style={[styles.field, { fontFamily, fontSize, color }]}
        caretHidden={!isCaretShown}
        returnKeyType="search"
        autoCorrect={false}
        autoCapitalize="none"
        onChangeText={change}
        onFocus={() => setIsCaretShown(true)}
        // Submitting blurs the field too. The browser has no `onEndEditing`.
        onBlur={() => {
          // Covers a blur that comes without the keyboard hiding, such as with a hardware
          // keyboard.
          setIsCaretShown(false)
          // Sends the field's own text, which is what the viewer sees at this moment.
          fireImmediateSearch(text)
        }}
        testID="searchField"
      />
      {text === '' ? null : (
        <Pressable
          onPress={clear}
          style={styles.clear}
          role="button"
          aria-label={i18n.t('page.search.clear')}
          testID="searchClear"
        >
          <Icon name="close" style={styles.cross} />
        </Pressable>
      )}
      <Pressable
        onPress={Keyboard.dismiss}
        style={styles.button}
        role="button"
        aria-label={i18n.t('page.BottomTabMenu.search')}
        testID="searchButton"
      >
        <Icon name="search" style={styles.icon} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 50, marginHorizontal: GRID_HORIZONTAL_PADDING, borderRadius: 4 },
  field: { minWidth: 0, textAlignVertical: 'center', backgroundColor: COLORS.transparent },
  button: { justifyContent: 'center', paddingHorizontal: 13 },
  icon: { width: 22, height: 22 },
  clear: { width: 44, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 16, height: 16, tintColor: COLORS.light70 },
})
