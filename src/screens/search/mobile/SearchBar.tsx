import { useEffect, useState } from 'react'
import { Keyboard, Pressable, StyleSheet, View } from 'react-native'
import { i18n } from '../../../localization/i18n'
import { COLORS } from '../../../ui/colors'
import { font400 } from '../../../ui/fonts'
import { Icon } from '../../../ui/icons/Icon'
import { TextInputMobile } from '../../../ui/TextInput'
import { GRID_HORIZONTAL_PADDING } from '../../../widgets/grid/constants'
import type { SearchState } from '../hooks/useSearch'

type SearchBarProps = Pick<SearchState, 'theme' | 'searchText' | 'onInput' | 'fireImmediateSearch'>

export const SearchBar = ({ theme, searchText, onInput, fireImmediateSearch }: SearchBarProps) => {
  const [text, setText] = useState(searchText)
  const [isCaretShown, setIsCaretShown] = useState(false)

  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => setIsCaretShown(false))
    return () => subscription.remove()
  }, [])

  const { fontFamily, fontSize, color } = font400(theme.fontSize, theme.textColor)
  return (
    <View style={[styles.bar, { backgroundColor: theme.btnBackgroundColorUnfocused }]}>
      <TextInputMobile
        theme={theme}
        value={text}
        placeholder={i18n.t('page.search.placeholder')}
        style={[styles.field, { fontFamily, fontSize, color }]}
        caretHidden={!isCaretShown}
        returnKeyType="search"
        autoCorrect={false}
        autoCapitalize="none"
        onChangeText={next => {
          setText(next)
          onInput(next)
        }}
        onFocus={() => setIsCaretShown(true)}
        // Submitting blurs the field too. The browser has no `onEndEditing`.
        onBlur={() => {
          setIsCaretShown(false)
          fireImmediateSearch(text)
        }}
        testID="searchField"
      />
      <Pressable onPress={Keyboard.dismiss} style={styles.button} role="button" testID="searchButton">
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
})
