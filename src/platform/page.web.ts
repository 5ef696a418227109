import { deviceProfile } from './deviceProfile'
import type { ScreenSize } from './profile'

const { kind, screen } = deviceProfile

/** The page keeps the size it was loaded with: a later change of the window scales the whole picture. */
export const useScreenSize = (): ScreenSize => screen

const scaleToWindow = (): void => {
  const scale = Math.min(window.innerWidth / screen.width, window.innerHeight / screen.height)
  // A phone in a wide window stays as large as a phone.
  const applied = kind === 'tv' ? scale : Math.min(scale, 1)
  const left = (window.innerWidth - screen.width * applied) / 2
  const top = (window.innerHeight - screen.height * applied) / 2
  const isExact = Math.abs(applied - 1) < 0.002 && Math.abs(left) < 1 && Math.abs(top) < 1
  Object.assign(document.body.style, {
    width: `${screen.width}px`,
    height: `${screen.height}px`,
    overflow: 'hidden',
    transformOrigin: '0 0',
    transform: isExact ? 'none' : `translate(${left}px, ${top}px) scale(${applied})`,
  })
}

/** Gives the page the shape of the device's screen, in the middle of the window. Popups are drawn inside it too. */
export const fitPage = (): void => {
  document.documentElement.style.background = '#000'
  scaleToWindow()
  window.addEventListener('resize', scaleToWindow)
}

/**
 * A phone that has opened the page of a development computer finds the service there, too, and not on itself.
 * "localhost" stays: it may mean two addresses, and the service has one.
 */
export const reachFromPage = (address: string): string =>
  address.replace(/^(https?:\/\/)(?:localhost|127\.0\.0\.1)(?=[:/]|$)/, (local, scheme) => {
    const { hostname } = window.location
    return hostname === 'localhost' ? local : scheme + hostname
  })
