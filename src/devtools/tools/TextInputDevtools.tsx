import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { dip, isTV } from '../../platform/device'
import { styleHelpers } from '../../ui/styleHelpers'
import { TextInput } from '../../ui/TextInput'
import { getRootTheme } from '../../ui/theme/screenThemes'

/** TODO: on television the on-screen keyboard writes, as soon as there is one. */
const TextInputDevtools = () => {
  const [text, setText] = useState('')
  return (
    <View style={styleHelpers.inline}>
      <TextInput
        theme={getRootTheme()}
        value={text}
        placeholder="Placeholder"
        onChangeText={setText}
        autoFocus={isTV}
        style={isTV && styles.field}
      />
    </View>
  )
}

export { TextInputDevtools as TextInputDevtoolsMobile, TextInputDevtools as TextInputDevtoolsTV }

const styles = StyleSheet.create({
  field: { width: dip(500), marginRight: dip(50) },
})
