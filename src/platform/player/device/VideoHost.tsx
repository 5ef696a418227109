import { observer } from 'mobx-react-lite'
import { Dimensions, PixelRatio, StyleSheet, View, type ViewProps } from 'react-native'
import Video from 'react-native-video'
import { isIOS } from '../../device'
import { PROGRESS_INTERVAL_MS } from '../PlayerEngine'
import { surface } from '../surface'
import { deviceEngine } from './DeviceEngine'
import { NO_SUBTITLES } from './DeviceTracks'

/** The padding is in pixels, and only Android's player knows it. Apple's reads the opacity only when a stream begins. */
const getSubtitleStyle = ({ subtitleInset }: typeof surface) => ({
  paddingBottom: PixelRatio.getPixelSizeForLayoutSize(Dimensions.get('window').height * (subtitleInset ?? 0)),
  opacity: subtitleInset === undefined && !isIOS ? 0 : 1,
})

/** Draws the device engine's stream. Nothing plays unless exactly one of these is mounted. */
export const VideoHost = observer(({ style }: Pick<ViewProps, 'style'>) => {
  const { stream, volume, maxBitrate } = deviceEngine
  if (!stream) return null
  const { selectedAudioTrack, selectedTextTrack, selectedVideoTrack } = stream.tracks
  const { maxPlayerBufferMs = 0 } = stream.media.buffers

  return (
    <View style={style} pointerEvents="none">
      <Video
        key={`${stream.key}.${stream.viewCount}`}
        ref={stream.view}
        style={StyleSheet.absoluteFill}
        source={stream.source}
        paused={stream.isPaused}
        volume={volume}
        // Asks the system for the sound, and so stops the viewer's music, only when something is heard.
        muted={volume === 0}
        // Apple's systems: a notification or the control centre doesn't pause. The application stops in the background.
        playWhenInactive
        maxBitRate={maxBitrate}
        selectedAudioTrack={selectedAudioTrack}
        selectedTextTrack={isIOS && surface.subtitleInset === undefined ? NO_SUBTITLES : selectedTextTrack}
        selectedVideoTrack={selectedVideoTrack}
        subtitleStyle={getSubtitleStyle(surface)}
        preferredForwardBufferDuration={maxPlayerBufferMs / 1000}
        progressUpdateInterval={PROGRESS_INTERVAL_MS}
        preventsDisplaySleepDuringVideoPlayback={false}
        focusable={false}
        controlsStyles={{ hideLiveBadge: true }}
        ignoreSilentSwitch="ignore"
        resizeMode="contain"
        reportBandwidth
        {...stream.handlers}
      />
      {/* A cover, because Android's video surface ignores opacity. */}
      {!surface.isVisible && <View testID="playerCover" style={styles.cover} />}
    </View>
  )
})

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
})
