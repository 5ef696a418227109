/*
 * Masks a value, turns it into named entries and draws them as rows that open on press. Node and
 * Entries call each other: a row reads the entries of its own value and, once open, hands them to
 * Entries, which splits long lists into range rows whose values are Maps. Children are therefore
 * mounted only while their parent row is open, and since each row keeps its own open state,
 * closing a row forgets which rows below it were open.
 */
import { maskSecrets } from '@integration'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { deviceSelect, dip } from '@/platform/device'
import { PressableView } from '@/ui/buttons/PressableView'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { DTLabelSmall } from './DTLabel'
import { getEntries, splitEntries, type TreeEntry } from './treeEntries'

interface NodeProps extends TreeEntry {
  isFirst?: boolean
}

const Node = ({ name, value, isFirst }: NodeProps) => {
  const [isOpen, setIsOpen] = useState(false)
  // Undefined for primitives and empty collections, so such a row shows its value as JSON without
  // an arrow, and pressing it reveals nothing. Other rows show the number of their entries
  // instead.
  const entries = getEntries(value)
  return (
    <>
      <PressableView
        initialFocus={isFirst}
        style={styles.row}
        focusStyle={styles.focused}
        onPress={() => setIsOpen(!isOpen)}
      >
        {() => (
          <>
            <View style={styles.arrow}>
              {entries ? <Icon name="arrowDown" style={isOpen ? styles.open : styles.closed} /> : null}
            </View>
            <FastText style={styles.text}>
              <FastText style={styles.name}>{name}</FastText>
              {`  ${entries ? entries.length : JSON.stringify(value)}`}
            </FastText>
          </>
        )}
      </PressableView>
      {isOpen && entries ? (
        <View style={styles.branch}>
          <Entries entries={entries} />
        </View>
      ) : null}
    </>
  )
}

/**
 * A nested Entries gets no isFirst, so only the first row of the top level asks for focus. With
 * 320 entries three rows appear: 1 – 150, 151 – 300 and 301 – 320.
 */
const Entries = ({ entries, isFirst }: { entries: TreeEntry[]; isFirst?: boolean }) =>
  splitEntries(entries).map((entry, index) => (
    <Node key={entry.name} {...entry} isFirst={isFirst === true && index === 0} />
  ))

/** An expandable tree of data, with secrets masked. */
export const JsonTree = ({ data }: { data: unknown }) => {
  // Masking is done once at the root, before any entry is read, so nested rows need no masking of
  // their own.
  const entries = getEntries(maskSecrets(data))
  return entries ? <Entries entries={entries} isFirst /> : <DTLabelSmall>Nothing has been loaded yet</DTLabelSmall>
}

const ARROW_WIDTH = deviceSelect({ tv: dip(40), tablet: 24, phone: 24 })

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: deviceSelect({ tv: dip(8), tablet: 8, phone: 8 }),
    paddingRight: ARROW_WIDTH / 2,
    borderRadius: dip(4),
  },
  focused: { backgroundColor: COLORS.green },
  arrow: { width: ARROW_WIDTH, alignItems: 'center' },
  open: { width: ARROW_WIDTH / 2, height: ARROW_WIDTH / 2 },
  closed: { width: ARROW_WIDTH / 2, height: ARROW_WIDTH / 2, transform: [{ rotate: '-90deg' }] },
  text: { ...font400(deviceSelect({ tv: 26, tablet: 18, phone: 16 }), COLORS.light80), flex: 1, minWidth: 0 },
  name: font600(deviceSelect({ tv: 26, tablet: 18, phone: 16 }), COLORS.grayscale6),
  branch: { marginLeft: ARROW_WIDTH },
})
