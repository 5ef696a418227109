import { type ImageMap, VodAsset } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { deviceSelect, dip, isTV } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { PartBoundary } from '@/widgets/errors/PartBoundary'
import { Logo } from './Logo'
import type { MaxiPartProps } from './MaxiPartProps'
import { ProgramTime } from './ProgramTime'
import { MaxiProgressBar } from './ProgressBar'
import { RemainingTime } from './RemainingTime'
import { Subtitle } from './Subtitle'
import { Title } from './Title'

type ProgramInfoProps = MaxiPartProps & { images?: ImageMap | undefined }

/** Channel and times. A film has neither. */
const Broadcast = observer(({ images, ...props }: ProgramInfoProps) =>
  playerStore.asset instanceof VodAsset ? null : (
    <View style={styles.channel}>
      <Logo images={images} />
      <ProgramTime {...props} />
    </View>
  ),
)

/**
 * What is playing: title, episode, progress, channel and times. If they can't be drawn, the picture and its buttons stay:
 * the home page is where a crash ends.
 */
export const ProgramInfo = observer((props: ProgramInfoProps) => (
  <PartBoundary of={playerStore.currentProgramId}>
    <Title {...props} />
    <Subtitle {...props} />
    <View style={styles.progress}>
      <MaxiProgressBar heroRailFirstProgram={props.heroRailFirstProgram} />
      <Broadcast {...props} />
      <RemainingTime theme={props.theme} />
    </View>
  </PartBoundary>
))

const styles = StyleSheet.create({
  progress: { marginTop: deviceSelect({ tv: dip(18), tablet: 16, phone: 8 }), marginBottom: isTV ? dip(28) : 0 },
  channel: { flexDirection: 'row', alignItems: 'center', gap: dip(12), marginTop: isTV ? dip(12) : 2 },
})
