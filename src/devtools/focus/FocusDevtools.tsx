/*
 * Two buttons in the upper row move the focus to two target buttons in the lower row, through refs
 * and FocusManager. A separate column holds the one button that requests the focus when the tool
 * opens.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { FocusManager } from '@/focus/preferredFocus'
import { dip } from '@/platform/device'
import { DTButton } from '../frame/DTButton'
import { DTColumn, DTColumns } from '../frame/DTColumns'
import { DTLabel } from '../frame/DTLabel'

/** Moves the focus imperatively, bypassing the focus registry. */
const FocusDevtools = () => {
  // The refs are null until the targets are mounted. The handlers therefore read current at the
  // time of the press and not while rendering.
  const button1 = useRef<View>(null)
  const button2 = useRef<View>(null)

  // The targets stand in reverse order, Button 2 before Button 1, so each jump goes to the other
  // side and differs from a plain move down.
  return (
    <DTColumns>
      <DTColumn>
        <DTLabel>Press "Focus 1/2" buttons to focus "Button 1/2" buttons</DTLabel>
        <View style={styles.row}>
          <DTButton
            title="Focus 1"
            focusId="buttonFocus1"
            style={styles.button}
            onPress={() => FocusManager.focus(button1.current)}
          />
          <DTButton
            title="Focus 2"
            focusId="buttonFocus2"
            style={styles.button}
            onPress={() => FocusManager.focus(button2.current)}
          />
        </View>
        <View style={styles.row}>
          <DTButton ref={button2} title="Button 2" focusId="button2" style={styles.button} />
          <DTButton ref={button1} title="Button 1" focusId="button1" style={styles.button} />
        </View>
      </DTColumn>
      <DTColumn>
        <DTLabel>Should be focused on page open</DTLabel>
        <DTButton title="Initial focus" focusId="buttonInitialFocus" requestFocus style={styles.button} />
      </DTColumn>
    </DTColumns>
  )
}

/**
 * One view serves both names, as DTButton and DTColumns adapt to the device themselves.
 */
export { FocusDevtools as FocusDevtoolsMobile, FocusDevtools as FocusDevtoolsTV }

const styles = StyleSheet.create({
  // Phones have no room for two buttons of this width side by side.
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: dip(20), marginBottom: dip(40) },
  button: { width: dip(400), marginRight: dip(40) },
})
