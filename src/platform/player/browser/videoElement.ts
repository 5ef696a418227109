import { autorun } from 'mobx'
import { surface } from '../surface'

let element: HTMLVideoElement | undefined

/** Browsers that draw the subtitles in another element leave them at the bottom. */
const SUBTITLE_STYLE = `video::-webkit-media-text-track-container {
  transform: translateY(calc(-100% * var(--subtitle-inset)));
  opacity: var(--subtitle-opacity);
}`

const followSurface = ({ style }: HTMLVideoElement): void => {
  const { frame, isVisible, subtitleInset } = surface
  style.setProperty('--subtitle-inset', String(subtitleInset ?? 0))
  style.setProperty('--subtitle-opacity', subtitleInset === undefined ? '0' : '1')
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
  // The browser's own ways to show the picture elsewhere would also show what lies covered here.
  video.disablePictureInPicture = true
  video.disableRemotePlayback = true
  Object.assign(video.style, { position: 'absolute', pointerEvents: 'none' })
  document.body.prepend(video)
  document.head.append(Object.assign(document.createElement('style'), { textContent: SUBTITLE_STYLE }))
  autorun(() => followSurface(video))
  element = video
  return video
}
