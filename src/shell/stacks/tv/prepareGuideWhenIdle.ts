import { debounce } from '@/utils/debounce'

/** Leaves the page that has just opened the time to finish. */
const REST_MS = 2000

/** Each is a task of its own, so that a key waits for one at most. */
const STEPS = [
  () => require('@/screens/EPGScreen/hooks/useEPG'),
  () => require('@/screens/EPGScreen/grid/EPGChannelList'),
  () => require('@/screens/EPGScreen/tv/EPGScreenTV'),
  () => require('@/screens/EPGScreen/tv/prepareFirstPicture').prepareFirstPicture(),
]

const runWhenIdle = ([step, ...rest]: typeof STEPS): void => {
  if (!step) return
  globalThis.requestIdleCallback?.(() => {
    step()
    runWhenIdle(rest)
  })
}

/** The guide is one key away from every page, so its code and its logos are loaded before that key. */
export const prepareGuideWhenIdle = debounce(() => runWhenIdle(STEPS), REST_MS)
