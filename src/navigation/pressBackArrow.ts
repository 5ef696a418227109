import { QUICK_PRESS_MS } from '@/focus/createPressMemory'
import { navigationServices } from './navigationServices'

// A timer and no comparison of times: on a weak phone, a tap that has waited for the page's render comes first.
let timer: ReturnType<typeof setTimeout> | undefined

/** For the arrow in a page's header. The page below has its own at the same place, and a double tap would press both. */
export const pressBackArrow = (): void => {
  if (timer) return
  timer = setTimeout(() => {
    timer = undefined
  }, QUICK_PRESS_MS)
  navigationServices.goBack()
}
