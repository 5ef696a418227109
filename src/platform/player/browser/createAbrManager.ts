import type Shaka from 'shaka-player/dist/shaka-player.dash-es2021'
import { noop } from '../../../utils/noop'

/**
 * Shaka's own manager adds two picture-in-picture listeners to the video at every load, and removes them only when
 * the player is destroyed. The application has no picture in picture, so this one is kept from adding them.
 */
export const createAbrManager = (shaka: typeof Shaka) => {
  const manager = new shaka.abr.SimpleAbrManager()
  const setMediaElement = manager.setMediaElement.bind(manager)
  manager.setMediaElement = (video: HTMLMediaElement) => {
    video.addEventListener = noop
    try {
      setMediaElement(video)
    } finally {
      Reflect.deleteProperty(video, 'addEventListener')
    }
  }
  return manager
}
