import type { Page } from 'playwright-core'
import { startApplication } from '../browser-tests/harness'
import { PARTNER_ID, startPlayerSite } from '../browser-tests/player/startPlayerSite'
import type { Account } from './pages/startStream'
import { SLOWDOWN } from './support/slowBox'
import { median } from './support/timing'

/** A channel key on the player screen beside Shaka alone, and what a running picture renders. */
const ZAPS = 20
/** A viewer sees a channel for a moment before the next zap. */
const WATCH_MS = 700
const CONTROLS_HIDDEN_AFTER_MS = 7000
const COUNT_RENDERS_MS = 3000
const AIM = `Aim: an answer within 100 ms and the picture within 3 times the bare zap; ${SLOWDOWN} times slower, 9 of 10 within 2 s; no render with the controls hidden.`

/** React reports each commit to this hook, also in a release build. */
const COUNT_COMMITS = `globalThis.commits = 0
globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = { supportsFiber: true, inject: () => 1, onCommitFiberRoot: () => commits++ }`

/** Milliseconds from the next key until the first frame in which the page has changed, and until the new picture. */
const TIME_NEXT_ZAP = `void (globalThis.nextZap = new Promise((resolve, reject) => {
  setTimeout(() => reject(new Error('No picture after a channel key')), 60000)
  const video = document.querySelector('video')
  addEventListener('keyup', ({ timeStamp }) => {
    let answerMs
    const changes = new MutationObserver(() => {
      changes.disconnect()
      requestAnimationFrame(() => setTimeout(() => { answerMs = performance.now() - timeStamp }))
    })
    changes.observe(document.getElementById('root'), { subtree: true, childList: true, characterData: true })
    const onFrame = () => {
      const frameMs = performance.now() - timeStamp
      resolve({ answerMs: answerMs ?? frameMs, frameMs })
    }
    video.addEventListener('loadedmetadata', () => video.requestVideoFrameCallback(onFrame), { once: true })
  }, { once: true, capture: true })
}))`

const measureBareZap = async (): Promise<number> => {
  const site = await startPlayerSite('bench/pages/startStream.ts')
  try {
    const account: Account = { partnerId: PARTNER_ID, zs: await site.signIn(), options: site.setupOptions }
    const page = await site.browser.newPage({ viewport: { width: 1280, height: 720 } })
    await page.goto(site.url)
    await page.evaluate(async account => {
      globalThis.zap = await setUp.bare(account)
    }, account)
    const times: number[] = []
    for (let count = 0; count <= ZAPS; count++) {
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
  page.waitForFunction('lumo.store.player.isPlaying && !lumo.store.player.isLoading')

const measureZaps = async (page: Page) => {
  const zaps: { answerMs: number; frameMs: number }[] = []
  for (let count = 0; count < ZAPS; count++) {
    await waitForPicture(page)
    await page.waitForTimeout(WATCH_MS)
    await page.evaluate(TIME_NEXT_ZAP)
    // Five up and five down stay among the channels that the demo household has.
    await page.keyboard.press(count % 10 < 5 ? 'PageUp' : 'PageDown')
    zaps.push(await page.evaluate('nextZap'))
  }
  const frames = zaps.map(({ frameMs }) => frameMs).sort((a, b) => a - b)
  return {
    answerMs: median(zaps.map(({ answerMs }) => answerMs)),
    frameMs: median(frames),
    nineOfTenMs: frames[Math.ceil(ZAPS * 0.9) - 1] ?? Number.NaN,
  }
}

const countRenders = async (page: Page): Promise<number> => {
  await page.evaluate('commits = 0')
  await page.waitForTimeout(COUNT_RENDERS_MS)
  return page.evaluate('commits')
}

const bareMs = await measureBareZap()
const application = await startApplication()
try {
  const viewer = await application.open('tv', { account: 'alex' })
  const { page } = viewer
  await page.addInitScript(COUNT_COMMITS)
  await page.reload()
  await viewer.expectScreen('BaseScreen')
  await waitForPicture(page)
  await viewer.navigate('PlayerScreen')

  const fast = await measureZaps(page)
  console.log(
    `answer ${fast.answerMs.toFixed(0)} ms, picture ${fast.frameMs.toFixed(0)} ms;`,
    `bare ${bareMs.toFixed(0)} ms: ${(fast.frameMs / bareMs).toFixed(2)} times the bare zap`,
  )

  const shown = await countRenders(page)
  await page.waitForTimeout(CONTROLS_HIDDEN_AFTER_MS)
  console.log(`renders in ${COUNT_RENDERS_MS} ms: ${shown} with the controls shown, ${await countRenders(page)} hidden`)

  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  const slow = await measureZaps(page)
  console.log(
    `${SLOWDOWN} times slower: answer ${slow.answerMs.toFixed(0)} ms, picture ${slow.frameMs.toFixed(0)} ms,`,
    `9 of 10 within ${slow.nineOfTenMs.toFixed(0)} ms`,
  )
  console.log(AIM)
} finally {
  await application.close()
}
