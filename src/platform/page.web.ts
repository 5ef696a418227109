import { deviceProfile } from './deviceProfile'
import type { ScreenSize } from './profile'

const { kind, screen } = deviceProfile

/** The page keeps the size it was loaded with: a later change of the window scales the whole picture. */
export const useScreenSize = (): ScreenSize => screen

let scale = 1
let windowWidth: number | undefined

const scaleToWindow = (): void => {
  const fitting = Math.min(window.innerWidth / screen.width, window.innerHeight / screen.height)
  if (kind === 'tv') scale = fitting
  // Phones and tablets are never enlarged. When only the height changes, as under a keyboard, the page gets shorter.
  else if (window.innerWidth !== windowWidth) scale = Math.min(fitting, 1)
  windowWidth = window.innerWidth

  const height = Math.min(screen.height, Math.round(window.innerHeight / scale))
  const left = (window.innerWidth - screen.width * scale) / 2
  const top = (window.innerHeight - height * scale) / 2
  const isExact = Math.abs(scale - 1) < 0.002 && Math.abs(left) < 1 && Math.abs(top) < 1
  Object.assign(document.body.style, {
    width: `${screen.width}px`,
    height: `${height}px`,
    overflow: 'hidden',
    transformOrigin: '0 0',
    transform: isExact ? 'none' : `translate(${left}px, ${top}px) scale(${scale})`,
  })
}

/** Gives the page the shape of the device's screen, in the middle of the window. Popups are drawn inside it too. */
export const fitPage = (): void => {
  document.documentElement.style.background = '#000'
  scaleToWindow()
  window.addEventListener('resize', scaleToWindow)
}

/**
 * Replaces a loopback host by the page's host, so that a phone on the network reaches the development computer's
 * service. Not for "localhost", which may resolve to IPv6 while the service listens on IPv4.
 */
export const reachFromPage = (address: string): string =>
  address.replace(/^(https?:\/\/)(?:localhost|127\.0\.0\.1)(?=[:/]|$)/, (local, scheme) => {
    const { hostname } = window.location
    return hostname === 'localhost' ? local : scheme + hostname
  })

/** Window pixels per layout unit. */
export const getPageScale = (): number => scale
