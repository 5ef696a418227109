import { useSyncExternalStore } from 'react'
import { deviceProfile } from './deviceProfile'
import type { ScreenSize } from './profile'

const { kind, screen } = deviceProfile

const turnedScreen = { width: screen.height, height: screen.width }

let scale = 1
let windowWidth: number | undefined
// Large screens ignore an application's wish for an orientation.
let mayTurn = kind === 'tablet'
let page = screen
const turnListeners = new Set<() => void>()

/** The page keeps the size it was loaded with, but it can turn. Otherwise a change of the window scales the picture. */
export const getScreenSize = (): ScreenSize => page

const onTurn = (listener: () => void) => {
  turnListeners.add(listener)
  return () => void turnListeners.delete(listener)
}

export const useScreenSize = (): ScreenSize => useSyncExternalStore(onTurn, getScreenSize)

const turnPage = (): void => {
  const isTurned = window.innerWidth > window.innerHeight !== screen.width > screen.height
  const next = mayTurn && isTurned ? turnedScreen : screen
  if (next === page) return
  page = next
  for (const listener of turnListeners) listener()
}

const scaleToWindow = (): void => {
  // A keyboard changes only the height.
  if (window.innerWidth !== windowWidth) turnPage()
  const fitting = Math.min(window.innerWidth / page.width, window.innerHeight / page.height)
  if (kind === 'tv') scale = fitting
  // Phones and tablets are never enlarged. When only the height changes, as under a keyboard, the page gets shorter.
  else if (window.innerWidth !== windowWidth) scale = Math.min(fitting, 1)
  windowWidth = window.innerWidth

  const height = Math.min(page.height, Math.round(window.innerHeight / scale))
  const left = (window.innerWidth - page.width * scale) / 2
  const top = (window.innerHeight - height * scale) / 2
  const isExact = Math.abs(scale - 1) < 0.002 && Math.abs(left) < 1 && Math.abs(top) < 1
  Object.assign(document.body.style, {
    width: `${page.width}px`,
    height: `${height}px`,
    overflow: 'hidden',
    transformOrigin: '0 0',
    transform: isExact ? 'none' : `translate(${left}px, ${top}px) scale(${scale})`,
  })
}

/** Lets a phone's page lie on its side while the window is wider than high. */
export const allowLandscapePage = (isAllowed: boolean): void => {
  if (kind !== 'phone' || isAllowed === mayTurn) return
  mayTurn = isAllowed
  windowWidth = undefined
  scaleToWindow()
}

/** Narrows the policy of public/index.html, in which development may run code from texts. */
const forbidCodeFromTexts = (): void => {
  const policy = document.createElement('meta')
  policy.httpEquiv = 'Content-Security-Policy'
  policy.content = "script-src 'self'"
  document.head.append(policy)
}

/** Gives the page the shape of the device's screen, in the middle of the window. Popups are drawn inside it too. */
export const fitPage = (): void => {
  document.documentElement.style.background = '#000'
  scaleToWindow()
  window.addEventListener('resize', scaleToWindow)
  if (!__DEV__) forbidCodeFromTexts()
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

/** Where a touch lies on the page, in layout units. The page may be smaller than the window, and in its middle. */
export const toPagePlace = ({ pageX, pageY }: { pageX: number; pageY: number }) => {
  const { left, top } = document.body.getBoundingClientRect()
  return { x: (pageX - left) / scale, y: (pageY - top) / scale }
}
