import { autorun } from 'mobx'
import { surface } from '../surface'

let element: HTMLVideoElement | undefined

const followSurface = ({ style }: HTMLVideoElement): void => {
  const { frame, isVisible } = surface
  style.visibility = isVisible ? 'visible' : 'hidden'
  style.left = `${frame?.left ?? 0}px`
  style.top = `${frame?.top ?? 0}px`
  style.width = frame ? `${frame.width}px` : '100%'
  style.height = frame ? `${frame.height}px` : '100%'
}

/** The page's one video element, behind all screens. It is never removed: that would pause it. */
export const getVideoElement = (): HTMLVideoElement => {
  if (element) return element
  const video = document.createElement('video')
  video.playsInline = true
  video.tabIndex = -1
  Object.assign(video.style, { position: 'absolute', pointerEvents: 'none' })
  document.body.prepend(video)
  autorun(() => followSurface(video))
  element = video
  return video
}
