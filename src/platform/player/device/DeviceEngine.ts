import { action, observable, observableRef, runInAction } from 'mobx'
import { VideoDecoderProperties } from 'react-native-video'
import type { Subscription } from 'rxjs'
import { isIOS } from '../../device'
import type { DeviceCapabilities } from '../events'
import type { EngineListener, EngineMedia, EngineStream, KeySystem, PlayerEngine } from '../PlayerEngine'
import { DeviceStream } from './DeviceStream'

const WIDEVINE_HARDWARE_LEVEL = 1

/** Plays on devices. Their player is a view, so this keeps its props and `VideoHost` draws them. */
class DeviceEngine implements PlayerEngine {
  readonly streamerType = isIOS ? 'applehttp' : 'mpegdash'
  readonly keySystems: KeySystem[] = isIOS ? ['fairplay'] : ['widevine', 'playready', 'clearkey']
  @observableRef accessor stream: DeviceStream | undefined
  @observable accessor volume = 1
  @observable accessor maxBitrate = 0
  private streamCount = 0

  @action
  open(media: EngineMedia, listener: EngineListener, canceller: Subscription): EngineStream {
    this.streamCount += 1
    const stream = new DeviceStream(this.streamCount, media, listener)
    this.stream = stream
    canceller.add(() =>
      runInAction(() => {
        this.stream = undefined
      }),
    )
    return stream
  }

  @action
  setVolume(volume: number): void {
    this.volume = volume
  }

  @action
  setMaxBitrate(bitrate: number): void {
    this.maxBitrate = bitrate
    this.stream?.tracks.resumeAdaptation()
  }

  async readCapabilities(): Promise<DeviceCapabilities | undefined> {
    if (isIOS) return undefined
    const [hevc, widevineLevel] = await Promise.all([
      VideoDecoderProperties.isHEVCSupported(),
      VideoDecoderProperties.getWidevineLevel(),
    ])
    return {
      isHardwareHevcSupported: hevc === 'hardware',
      isSoftwareHevcSupported: hevc !== 'unsupported',
      isHardwareDrmSupported: widevineLevel === WIDEVINE_HARDWARE_LEVEL,
    }
  }
}

export const deviceEngine = new DeviceEngine()
