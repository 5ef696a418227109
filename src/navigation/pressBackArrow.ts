import { navigationServices } from './navigationServices'

/** From the first of two quick taps to the end of the second. */
const DOUBLE_TAP_MS = 600

// A timer and no comparison of times: on a weak phone, a tap that has waited for the page's render comes first.
let timer: ReturnType<typeof setTimeout> | undefined

/** For the arrow in a page's header. The page below has its own at the same place, and a double tap would press both. */
export const pressBackArrow = (): void => {
  if (timer) return
  timer = setTimeout(() => {
    timer = undefined
  }, DOUBLE_TAP_MS)
  navigationServices.goBack()
}
