import { expect, it } from 'vitest'
import { getMenuBackAction } from './getMenuBackAction'

const MENU = {
  links: ['home', 'films', 'settings'],
  homeLink: 'home',
  currentScreen: 'BaseScreen',
  isLauncher: false,
  hasFallback: false,
  hasContent: true,
}

it.each([
  { currentRouteLink: 'home', highlightIndex: 0, action: 'askToExit' },
  { currentRouteLink: 'films', highlightIndex: 0, action: 'askToExit' },
  { currentRouteLink: 'home', highlightIndex: 0, isLauncher: true, action: 'focusContent' },
  { currentRouteLink: 'home', highlightIndex: 1, action: 'focusContent' },
  { currentRouteLink: 'films', highlightIndex: 3, action: 'focusContent' },
  { currentRouteLink: 'unlisted', highlightIndex: 1, hasFallback: true, action: 'focusContent' },
  { currentRouteLink: 'films', highlightIndex: 1, hasFallback: true, action: 'openHome' },
  { currentRouteLink: 'films', highlightIndex: 3, hasContent: false, action: 'openHome' },
  { currentRouteLink: 'unlisted', highlightIndex: 1, hasContent: false, hasFallback: true, action: 'fallback' },
  { currentRouteLink: 'settings', highlightIndex: 2, currentScreen: 'ProfileScreen', action: 'leaveIconPage' },
  { currentRouteLink: 'unlisted', highlightIndex: 3, currentScreen: 'ProfileScreen', action: 'leaveIconPage' },
  {
    currentRouteLink: 'app',
    highlightIndex: 6,
    currentScreen: 'AppGameRailScreen',
    isLauncher: true,
    action: 'leaveIconPage',
  },
  { currentRouteLink: undefined, highlightIndex: 3, hasFallback: true, action: 'fallback' },
  { currentRouteLink: undefined, highlightIndex: 3, action: 'openHome' },
  { links: [], currentRouteLink: 'home', highlightIndex: 0, action: 'askToExit' },
  { links: [], currentRouteLink: 'recordings', highlightIndex: 0, action: 'openHome' },
])('Back on $currentRouteLink with item $highlightIndex highlighted: $action', ({ action, ...state }) => {
  expect(getMenuBackAction({ ...MENU, ...state })).toBe(action)
})
