import { StyleSheet } from 'react-native'
import type { Program } from '../../../../integration'
import { FocusableGroups } from '../../../focus/FocusableGroups'
import { RecordButtonIds } from '../../../focus/knownFocusables'
import { navigationServices } from '../../../navigation/navigationServices'
import type { ScreenName } from '../../../navigation/Screens'
import { isMobile, isTV } from '../../../platform/device'
import { RecordButtonType } from '../../../programmes/recordingRules'
import { COLORS } from '../../../ui/colors'
import { noop } from '../../../utils/noop'
import { RecordButton } from '../../../widgets/RecordButton/RecordButton'
import type { WidgetProps } from '../widgets/widgetLayout'

const KINDS = [RecordButtonType.episode, RecordButtonType.series] as const

interface RecordChoicesProps extends WidgetProps {
  program: Program
  /** The chooser's route, which closes when the chosen action has finished. */
  screen: ScreenName
}

/** The two buttons of a record chooser: this episode, or its series. */
export const RecordChoices = ({ program, theme, screen }: RecordChoicesProps) => {
  const close = () => {
    // The viewer may have closed the chooser while the service was answering.
    if (navigationServices.getCurrentScreen() === screen) navigationServices.goBack()
  }
  return KINDS.map(kind => (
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
}

const styles = StyleSheet.create({
  plain: { height: 48, marginBottom: 0, backgroundColor: COLORS.transparent },
})
