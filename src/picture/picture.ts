import { observableRef, runInAction } from 'mobx'
import type { PlayRequest } from './PlayRequest'
import { NOTHING, type Picture, type PictureEvent, recover } from './recover'

/** Who asks for a playback that isn't the viewer's new wish. */
interface Repeat {
  isOwnTry?: boolean
  isRepeated?: boolean
}

/** What the viewer wants to see and what has become of it. Whoever starts, stops or hears of a picture tells it here. */
class CurrentPicture {
  @observableRef accessor state: Picture = NOTHING
  #repeat: Repeat = {}

  /** What is being asked for has just been played, and has broken off. */
  get isReload(): boolean {
    return this.#repeat.isOwnTry === true && this.state.failures > 0
  }

  /** The stream has just broken off, and mostly that is all. */
  get isFirstReload(): boolean {
    return this.state.isOwnTry && this.state.failures === 1
  }

  send(event: PictureEvent): void {
    runInAction(() => {
      this.state = recover(this.state, event, performance.now())
    })
  }

  /** Each playback begins here. */
  ask(request: PlayRequest): void {
    this.send({ type: 'asked', request, ...this.#repeat })
  }

  /** What `start` asks for is no new wish. */
  repeat(repeat: Repeat, start: () => void): void {
    const outer = this.#repeat
    this.#repeat = { ...outer, ...repeat }
    try {
      start()
    } finally {
      this.#repeat = outer
    }
  }
}

export const picture = new CurrentPicture()
