import type { Subscription } from 'rxjs'
import type { StreamerType } from '../commands'
import type { DeviceCapabilities } from '../events'
import type { EngineListener, EngineMedia, KeySystem, PlayerEngine } from '../PlayerEngine'
import { ScriptedStream } from './ScriptedStream'

/** An engine for tests in Node.js. It plays nothing: the test moves each stream along. */
export class ScriptedEngine implements PlayerEngine {
  streamerType: StreamerType = 'mpegdash'
  keySystems: KeySystem[] = ['widevine', 'clearkey']
  capabilities: DeviceCapabilities | undefined
  volume = 1
  maxBitrate = 0
  /** Every stream that was opened, oldest first. */
  readonly streams: ScriptedStream[] = []

  open(media: EngineMedia, listener: EngineListener, canceller: Subscription): ScriptedStream {
    const stream = new ScriptedStream(media, listener, canceller)
    this.streams.push(stream)
    return stream
  }

  /** The stream that is open. It throws while there is none, so `vi.waitFor` can wait for it. */
  getStream(): ScriptedStream {
    const stream = this.streams.at(-1)
    if (!stream || stream.isClosed) throw new Error('No stream is open')
    return stream
  }

  setVolume(volume: number): void {
    this.volume = volume
  }

  setMaxBitrate(bitrate: number): void {
    this.maxBitrate = bitrate
  }

  async readCapabilities(): Promise<DeviceCapabilities | undefined> {
    return this.capabilities
  }
}
