/*
 * Draws a panel with up to three texts, each of which may be missing. An empty string counts as
 * missing too, so a description with an empty note gets no blank line with a margin.
 */
import { StyleSheet, View } from 'react-native'
import { deviceSelect, dip, isPhone } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import type { OptionDescription } from './descriptions'

/**
 * Without any props the panel still renders, empty, and so keeps its place beside the buttons.
 */
export const DevtoolsOptionDescription = ({ title, mainText, note }: Partial<OptionDescription>) => (
  <View style={styles.panel}>
    {title ? <FastText style={styles.title}>{title}</FastText> : null}
    {mainText ? <FastText style={styles.mainText}>{mainText}</FastText> : null}
    {note ? <FastText style={styles.note}>{note}</FastText> : null}
  </View>
)

/**
 * The main text grows to fill the panel, which pushes the note to the bottom edge.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    padding: dip(30),
    backgroundColor: COLORS.dark10,
    minHeight: isPhone ? undefined : dip(700),
  },
  title: font700(deviceSelect({ tv: 50, tablet: 32, phone: 24 }), COLORS.grayscale6),
  mainText: {
    ...font400(deviceSelect({ tv: 30, tablet: 20, phone: 16 }), COLORS.grayscale6),
    flexGrow: 1,
    marginTop: dip(16),
  },
  note: { ...font400(18, COLORS.grayscale6), marginTop: dip(20), opacity: 0.7 },
})
