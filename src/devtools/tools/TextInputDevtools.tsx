import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { dip, isTV } from '@/platform/device'
import { styleHelpers } from '@/ui/styleHelpers'
import { TextInput } from '@/ui/TextInput'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { noop } from '@/utils/noop'
import { keyboards } from '@/widgets/keyboard/keyboards'
import { QwertyKeyboard } from '@/widgets/keyboard/QwertyKeyboard'

const TextInputDevtools = () => {
  const [text, setText] = useState('')
  useRunOnMount(() => void keyboards.getKeyboardsData())
  return (
    <View style={styleHelpers.inline}>
      <TextInput
        theme={getRootTheme()}
        value={text}
        placeholder="Placeholder"
        onChangeText={isTV ? undefined : setText}
        editable={!isTV}
        style={isTV && styles.field}
      />
      {isTV && <QwertyKeyboard value={text} onChange={setText} onNext={noop} onPrev={noop} />}
    </View>
  )
}

export { TextInputDevtools as TextInputDevtoolsMobile, TextInputDevtools as TextInputDevtoolsTV }

const styles = StyleSheet.create({
  field: { width: dip(500), marginRight: dip(50) },
})
