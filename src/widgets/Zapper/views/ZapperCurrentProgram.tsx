import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { isPurchasedAsset } from '@/programmes/assetPredicates'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { MosaicBadge } from '@/ui/icons/MosaicBadge'
import { ProgressBar } from '@/ui/ProgressBar'
import { FastView } from '@/ui/port/FastView'
import { Spinner } from '@/ui/Spinner'
import { styleHelpers } from '@/ui/styleHelpers'
import type { Theme } from '@/ui/theme/Theme'
import { EarlierLaterNow } from '../EarlierLaterNow'
import { BuyButtonView } from './BuyButtonView'
import { ProgramDefaultPoster } from './ProgramDefaultPoster'
import { ProgramPoster } from './ProgramPoster'
import { type CurrentProgramSource, useCurrentProgram } from './useCurrentProgram'

interface ZapperCurrentProgramProps extends CurrentProgramSource {
  /** False while the previous channel's programme stands in for one that is loading. */
  selectedProgramBelongsToSelectedChannel: boolean
  theme: Theme
}

const ProgramContent = observer(({ theme, ...source }: CurrentProgramSource & { theme: Theme }) => {
  const { program } = source
  const {
    title,
    description,
    recordingIcon,
    isRecordingPending,
    info,
    progress,
    poster,
    isLocked,
    isMosaic,
    formattedTime,
  } = useCurrentProgram(source)
  const hasDetails = !program.data.notFound && !isLocked
  const isForSale = hasDetails && !isPurchasedAsset(program)
  return (
    <>
      {program.data.notFound ? (
        <ProgramDefaultPoster {...poster} />
      ) : (
        <ProgramPoster {...poster} isLocked={isLocked} theme={theme} />
      )}
      <FastView style={styles.texts}>
        <FastView style={styleHelpers.inlineCentered}>
          <EarlierLaterNow program={program} />
          <FastText style={styles.time}>{formattedTime}</FastText>
          {progress === undefined ? null : <ProgressBar progress={progress} style={styles.progress} />}
        </FastView>
        <FastView style={[styleHelpers.inlineCentered, isForSale && styles.besideBuyLabel]}>
          <FastText numberOfLines={1} style={styles.title} testID="zapperTitle">
            {title}
          </FastText>
          {isRecordingPending ? <Spinner size={dip(22)} style={styles.badge} /> : null}
          {recordingIcon && !isRecordingPending ? (
            <FastView testID="zapperRecording">
              <Icon name={recordingIcon} style={[styles.badge, styles.recording]} />
            </FastView>
          ) : null}
          {isMosaic ? <MosaicBadge style={styles.badge} /> : null}
        </FastView>
        {hasDetails ? (
          <FastText numberOfLines={3} style={styles.description}>
            <FastText style={styles.info}>{info}</FastText>
            {description}
          </FastText>
        ) : null}
        {isForSale ? <BuyButtonView theme={theme} /> : null}
      </FastView>
    </>
  )
})

export const ZapperCurrentProgram = observer((props: ZapperCurrentProgramProps) => {
  const { program, selectedChannel, selectedProgramBelongsToSelectedChannel, theme } = props
  return (
    <FastView style={[styles.panel, !selectedProgramBelongsToSelectedChannel && styles.dimmed]} testID="zapperProgram">
      <ProgramContent program={program} selectedChannel={selectedChannel} theme={theme} />
    </FastView>
  )
})

const styles = StyleSheet.create({
  panel: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', paddingLeft: dip(210) },
  dimmed: { opacity: 0.4 },
  texts: { flex: 1, alignSelf: 'stretch', gap: dip(8), marginTop: dip(38), marginLeft: dip(28), paddingRight: dip(30) },
  time: { ...font700(26, COLORS.grayscale6), marginLeft: dip(20) },
  progress: { width: dip(280), marginLeft: dip(28) },
  besideBuyLabel: { paddingRight: dip(220) },
  title: { ...font700(35, COLORS.grayscale6), flexShrink: 1 },
  badge: { height: dip(22), marginLeft: dip(10) },
  recording: { tintColor: COLORS.recordRed },
  description: { ...font400(28, COLORS.grayscale6), flexShrink: 1 },
  info: font700(28, COLORS.grayscale6),
})
