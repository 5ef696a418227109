import { isTV } from './device'

/** The navigator hides a covered screen by `display: none`, which discards its layout. */
const KEEP_LAYOUT = `@supports (content-visibility: hidden) {
  [aria-hidden="true"][style*="display: none"] { display: flex !important; content-visibility: hidden; pointer-events: none }
}`

/** On television a covered screen keeps its layout, so Back neither lays it out nor measures it again. */
export const keepLayoutOfCoveredScreens = (): void => {
  if (isTV) document.head.append(Object.assign(document.createElement('style'), { textContent: KEEP_LAYOUT }))
}
