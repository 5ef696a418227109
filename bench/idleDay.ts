import { startApplication } from '../browser-tests/harness'
import { passTo, switchOn } from '../browser-tests/longUse/leftOn'
import { report } from './support/report'

/** What a television asks for in a day in which nobody touches it: the home page, with its channel running. */

const HOUR_S = 3600
/** A box whose last key is so long ago knows that nobody is there. */
const UNATTENDED_AFTER_S = 3 * HOUR_S
const STEP_S = 240
/** The picture and the answers catch up meanwhile. */
const STEP_TAKES_MS = 300

/**
 * The picture's own: its stream, its reports, and its restarts, which only the jumps of the clock cause. After some of
 * them its channel counts as dead: the service is looked at, and another channel looked up.
 */
const OF_PICTURE = /^(pictures|media|bookmark|system\/ping|asset\/get(PlaybackContext)?$)/

const application = await startApplication()
try {
  const viewer = await switchOn(application)
  const counts = new Map<string, number>()
  const { service } = application
  let last = service.requests.at(-1)
  const getChannel = () => viewer.page.evaluate(() => lumo.store.player.asset?.id)
  let channel = await getChannel()
  const count = async () => {
    const earlier = channel
    channel = await getChannel()
    const isOther = channel !== earlier
    const requests = service.requests
    const fresh = requests.slice(last ? requests.lastIndexOf(last) + 1 : 0)
    for (const { action } of fresh)
      if (!isOther && !OF_PICTURE.test(action)) counts.set(action, (counts.get(action) ?? 0) + 1)
    last = requests.at(-1)
  }

  for (let seconds = STEP_S; seconds <= UNATTENDED_AFTER_S + 24 * HOUR_S; seconds += STEP_S) {
    await passTo(application, viewer, seconds)
    await viewer.page.waitForTimeout(STEP_TAKES_MS)
    await count()
    if (seconds <= UNATTENDED_AFTER_S) counts.clear()
  }

  console.log([...counts].map(([action, times]) => `${times} × ${action}`).join(', '))
  const value = [...counts.values()].reduce((sum, times) => sum + times, 0)
  report({ name: 'Untouched home page: requests in a day', value, unit: 'requests', atMost: 40 })
} finally {
  await application.close()
}
