/*
 * Measures how long a channel key takes until the new number and the new picture show, and how
 * many components render while a picture runs. The bare player is timed first, on a site of its
 * own that is closed before the box starts; its median becomes the floor for the application's
 * picture. One page then serves ten zaps, two render counts with the controls shown and hidden,
 * and ten more zaps with a throttled processor.
 */
import type { Page } from 'playwright-core'
import { PARTNER_ID, startPlayerSite } from '../browser-tests/player/startPlayerSite'
import type { Account } from './pages/startStream'
import { buildPage } from './support/build'
import { report } from './support/report'
import { SLOWDOWN, startSlowBox } from './support/slowBox'
import { median } from './support/timing'

/** A channel key on the player screen beside Shaka alone, and what a running picture renders. */
const ZAPS = 10
/** A viewer sees a channel for a moment before the next zap. */
const WATCH_MS = 700
/**
 * Left for the controls to fade out, so that their last renders aren't counted as those of a quiet
 * screen.
 */
const FADE_MS = 1000
/** The controls hide by themselves after five seconds. */
const COUNT_RENDERS_MS = 2500

/** React reports each commit to this hook, also in a release build. It counts the components that have rendered. */
const COUNT_RENDERS = `{
  const PERFORMED_WORK = 1
  globalThis.renders = { seekBar: 0, other: 0 }
  const findElement = fiber => (fiber && !(fiber.stateNode instanceof Element) ? findElement(fiber.child) : fiber?.stateNode)
  const count = (first, seekBar) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const hasRendered = fiber.flags & PERFORMED_WORK
      if (hasRendered && seekBar?.contains(findElement(fiber) ?? null)) renders.seekBar++
      else {
        if (hasRendered) renders.other++
        if (fiber.child !== fiber.alternate?.child) count(fiber.child, seekBar)
      }
    }
  }
  const onCommitFiberRoot = (_, root) =>
    globalThis.isCounting && count(root.current, document.querySelector('[data-testid=elapsedTime]')?.parentElement)
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = { supportsFiber: true, inject: () => 1, onCommitFiberRoot }
}`

/** Milliseconds from the next key until the header has painted the new channel's number, and until its picture. */
const TIME_NEXT_ZAP = `void (globalThis.nextZap = new Promise((resolve, reject) => {
  const fail = () => reject(new Error('No picture on ' + lumo.navigationServices.getCurrentScreen()))
  setTimeout(fail, 20000)
  const video = document.querySelector('video')
  const readNumber = () => document.querySelector('[data-testid=channelNumber]')?.textContent
  const before = readNumber()
  addEventListener('keydown', ({ timeStamp }) => {
    const answer = new Promise(done => {
      const check = () => ((readNumber() ?? before) === before ? requestAnimationFrame(check) : setTimeout(done))
      requestAnimationFrame(check)
    })
    const frame = new Promise(done =>
      video.addEventListener('loadedmetadata', () => video.requestVideoFrameCallback(done), { once: true }))
    Promise.all([answer, frame].map(step => step.then(() => performance.now() - timeStamp)))
      .then(([answerMs, frameMs]) => resolve({ answerMs, frameMs }))
  }, { once: true, capture: true })
}))`

const measureBareZap = async (): Promise<number> => {
  const site = await startPlayerSite('startStream.ts', buildPage)
  try {
    const account: Account = { partnerId: PARTNER_ID, zs: await site.signIn(), options: site.setupOptions }
    const page = await site.browser.newPage({ viewport: { width: 1280, height: 720 } })
    await page.goto(site.url)
    await page.evaluate(async account => {
      // A function can't be returned from the page, so it stays there as a global for the calls
      // below.
      globalThis.zap = await setUp.bare(account)
    }, account)
    const times: number[] = []
    // Runs from 0 to 10, which makes eleven loads. The first has no running channel before it and
    // is left out of the median, so ten changes remain.
    for (let count = 0; count <= ZAPS; count++) {
      // Alternates between two channels, so that no load asks for the one already playing.
      const { id } = count % 2 ? site.assets.nextChannel : site.assets.channel
      times.push((await page.evaluate(id => zap(id), id)).frameMs)
      await page.waitForTimeout(WATCH_MS)
    }
    return median(times.slice(1))
  } finally {
    await site.close()
  }
}

const waitForPicture = (page: Page) =>
  page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isLoading)

/** `first` is the number of zaps so far. */
const measureZaps = async (page: Page, first: number) => {
  const zaps: { answerMs: number; frameMs: number }[] = []
  // Goes on from the count of the earlier zaps. After zaps 0 to 9 the page is two channels up; 10
  // % 4 is 2, so the next key goes down. Starting again at 0 would lead up to the fifth channel.
  for (let count = first; count < first + ZAPS; count++) {
    await waitForPicture(page)
    await page.waitForTimeout(WATCH_MS)
    // Has to listen before the key is pressed. The script's `void` keeps evaluate from waiting for
    // the zap that hasn't begun.
    await page.evaluate(TIME_NEXT_ZAP)
    // Stays on the first three channels: the fifth is rated 16, and waits for the PIN.
    await page.keyboard.press(count % 4 < 2 ? 'PageUp' : 'PageDown')
    // Evaluating the promise waits for both times, and throws when no picture has come within 20
    // seconds.
    zaps.push(await page.evaluate('nextZap'))
  }
  // Sorted for the ninth of ten: ceil(10 * 0.9) - 1 is index 8, so one zap may be slower than the
  // reported time.
  const frames = zaps.map(({ frameMs }) => frameMs).sort((a, b) => a - b)
  return {
    answerMs: median(zaps.map(({ answerMs }) => answerMs)),
    frameMs: median(frames),
    nineOfTenMs: frames[Math.ceil(ZAPS * 0.9) - 1] ?? Number.NaN,
  }
}

const countRenders = async (page: Page) => {
  await page.evaluate('renders = { seekBar: 0, other: 0 }; isCounting = true')
  await page.waitForTimeout(COUNT_RENDERS_MS)
  // Stops counting in the same script that reads the result, so no commit falls in between.
  return page.evaluate<Record<'seekBar' | 'other', number>>('isCounting = false; renders')
}

const bareMs = await measureBareZap()
const box = await startSlowBox()
try {
  const device = await box.newDevice()
  // Has to be there before the page loads, because React looks for the hook when it starts.
  await device.addInitScript(COUNT_RENDERS)
  const page = await box.openHome(device)
  await page.evaluate(() => lumo.navigationServices.navigate('PlayerScreen'))
  await page.getByTestId('channelNumber').waitFor()

  const fast = await measureZaps(page, 0)
  report({ name: 'Zap: the screen answers', value: fast.answerMs, unit: 'ms', atMost: 100 })
  report({ name: 'Zap: the picture runs', value: fast.frameMs, unit: 'ms', floor: bareMs, timesFloor: 3 })

  await waitForPicture(page)
  await page.waitForTimeout(WATCH_MS)
  const shown = await countRenders(page)
  // Without this check a stopped position or a hook that doesn't count would also give zero
  // renders elsewhere, and the limit below would pass.
  if (shown.seekBar === 0) throw new Error('The seek bar has not followed the position')
  report({ name: 'Player: position updates, outside the seek bar', value: shown.other, unit: 'renders', atMost: 0 })
  await page.keyboard.press('Escape')
  await page.getByTestId('player-play').waitFor({ state: 'detached' })
  await page.waitForTimeout(FADE_MS)
  const hidden = await countRenders(page)
  report({ name: 'Player: with the controls hidden', value: hidden.seekBar + hidden.other, unit: 'renders', atMost: 0 })

  const session = await page.context().newCDPSession(page)
  // Set after the figures above, which it would slow down as well.
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  const slow = await measureZaps(page, ZAPS)
  console.log(`${SLOWDOWN} times slower: answer ${slow.answerMs.toFixed(0)} ms, picture ${slow.frameMs.toFixed(0)} ms`)
  report({ name: `Zap: 9 of 10, ${SLOWDOWN} times slower`, value: slow.nineOfTenMs, unit: 'ms', atMost: 2000 })
} finally {
  await box.close()
}
