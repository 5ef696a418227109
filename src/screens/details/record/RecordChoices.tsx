/*
 * Lays out the programme's name and one RecordButton for each entry of KINDS, in a row on TV. The
 * chooser card and the TV band both draw it, and pass the route they stand on. After its action a
 * button calls close, which goes back only while that route is still the current one.
 */
import type { Program } from '@integration'
import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { RecordButtonIds } from '@/focus/knownFocusables'
import { navigationServices } from '@/navigation/navigationServices'
import type { ScreenName } from '@/navigation/Screens'
import { dip, isMobile, isTV } from '@/platform/device'
import { getProgramName } from '@/programmes/programTexts'
import { RecordButtonType } from '@/programmes/recordingRules'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { noop } from '@/utils/noop'
import { RecordButton } from '@/widgets/RecordButton/RecordButton'
import type { WidgetProps } from '../widgets/widgetLayout'

/**
 * The order here is the order on the screen. The episode button comes first, and on TV it also
 * asks for the focus.
 */
const KINDS = [RecordButtonType.episode, RecordButtonType.series] as const

export interface RecordChoicesProps extends WidgetProps {
  program: Program
  /** The chooser's route, which closes when the chosen action has finished. */
  screen: ScreenName
}

/** The programme's name, and the two buttons of a record chooser: this episode, or its series. */
export const RecordChoices = ({ program, theme, screen }: RecordChoicesProps) => {
  // Without the check a second goBack would leave the screen below. If the viewer has already
  // returned to the player, its name differs from the chooser's, and the player stays open.
  const close = () => {
    // The viewer may have closed the chooser while the service was answering.
    if (navigationServices.getCurrentScreen() === screen) navigationServices.goBack()
  }
  // The two buttons differ only in type, focus id and focus request. The grouping callback is a
  // noop, as the chooser keeps no such state.
  const buttons = KINDS.map(kind => (
    <RecordButton
      key={kind}
      asset={program}
      type={kind}
      theme={theme}
      isSeries={false}
      isEpisode
      setIsGrouped={noop}
      additionalOnPress={close}
      focusableId={{ group: FocusableGroups.playerRecordButtons, id: RecordButtonIds[kind] }}
      requestFocus={isTV && kind === RecordButtonType.episode}
      containerStyle={isMobile && styles.plain}
      buttonTextStyle={isMobile && { color: theme.textColor }}
    />
  ))
  return (
    <>
      <FastText numberOfLines={2} style={[styles.name, { color: theme.textColor }]} testID="recordChooserTitle">
        {getProgramName(program)}
      </FastText>
      {isTV ? <View style={styles.row}>{buttons}</View> : buttons}
    </>
  )
}

/**
 * The name's font and margins are chosen once, when the module loads, because isTV is a constant
 * and not state.
 */
const styles = StyleSheet.create({
  name: {
    ...(isTV ? font600(33, COLORS.grayscale6) : font600(18, COLORS.grayscale6)),
    textAlign: 'center',
    // On touch the cross stands beside it.
    ...(isTV ? { marginBottom: dip(28) } : { marginHorizontal: 48, marginBottom: 12 }),
  },
  row: { flexDirection: 'row' },
  plain: { height: 48, marginBottom: 0, backgroundColor: COLORS.transparent },
})
