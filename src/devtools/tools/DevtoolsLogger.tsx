import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type LogEntry, logger } from '../../logging/logger'
import { deviceSelect, dip } from '../../platform/device'
import { safeStringify } from '../../services/safeStringify'
import { PressableView } from '../../ui/buttons/PressableView'
import { COLORS } from '../../ui/colors'
import { FastText } from '../../ui/FastText'
import { font400 } from '../../ui/fonts'
import { DTLabelSmall } from '../frame/DTLabel'

const toText = (message: unknown): string => (typeof message === 'string' ? message : safeStringify(message))

const Field = ({ caption, value }: { caption: string; value: string }) => (
  <View>
    <FastText style={styles.caption}>{caption}</FastText>
    <FastText style={styles.value}>{value}</FastText>
  </View>
)

interface LogBlockProps {
  entry: LogEntry
  isOdd: boolean
  isFocused: boolean
  onFocus: () => void
}

const LogBlock = ({ entry: { date, category, message }, isOdd, isFocused, onFocus }: LogBlockProps) => (
  <PressableView
    style={[styles.block, { backgroundColor: isOdd ? COLORS.light10 : COLORS.dark10 }, isFocused && styles.focused]}
    onFocus={onFocus}
  >
    {() => (
      <>
        <Field caption="Date" value={new Date(date).toISOString()} />
        {category ? <Field caption="Group" value={category} /> : null}
        <Field caption="Message" value={toText(message)} />
      </>
    )}
  </PressableView>
)

export const DevtoolsLogger = () => {
  const [focused, setFocused] = useState<LogEntry>()
  const entries = logger.getLogs().toReversed()
  return (
    <>
      <DTLabelSmall>
        {entries.length
          ? 'Last list of logs. Some are stored on device, some only in memory (they will disappear after app restart).'
          : 'No logs to show'}
      </DTLabelSmall>
      {entries.map((entry, index) => (
        <LogBlock
          // biome-ignore lint/suspicious/noArrayIndexKey: two entries can be alike in everything.
          key={entries.length - index}
          entry={entry}
          isOdd={index % 2 === 1}
          isFocused={entry === focused}
          onFocus={() => setFocused(entry)}
        />
      ))}
    </>
  )
}

const forHands = { caption: font400(14, COLORS.light60), value: font400(18, COLORS.grayscale6) }

const styles = StyleSheet.create({
  block: { gap: dip(8), padding: dip(16), marginBottom: dip(8), borderRadius: dip(4) },
  focused: { backgroundColor: COLORS.grayscale3 },
  ...deviceSelect({
    tv: { caption: font400(20, COLORS.light60), value: font400(24, COLORS.grayscale6) },
    tablet: forHands,
    phone: forHands,
  }),
})
