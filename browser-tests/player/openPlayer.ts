import { expect, onTestFinished, vi } from 'vitest'
import type { PlayerParams, SetupOptions } from '../../src/platform/player/commands'
import type { PlayerEvent } from '../../src/platform/player/events'
import { describeEvents } from '../../src/platform/player/testing/describeEvents'
import { MEDIA } from '../../src/platform/player/testing/playerParams'
import { PARTNER_ID, type PlayerSite } from './startPlayerSite'

type Commands = Omit<typeof player, 'eventEmitter'>
type EventOf<Type extends PlayerEvent['type']> = PlayerEvent & { type: Type }

/** Only ends a wait that would never end. */
export const PATIENCE = { timeout: 50_000, interval: 50 }

interface OpenOptions {
  username?: string
  setup?: Partial<SetupOptions>
  /** Without one, the browser blocks sound. */
  hasGesture?: boolean
}

/** Opens the player page for one test, with a service that is back at its start. */
export const openPlayer = async (site: PlayerSite, { username, setup, hasGesture = true }: OpenOptions = {}) => {
  site.service.reset()
  const zs = await site.signIn(username)
  const page = await site.browser.newPage({ viewport: { width: 1280, height: 720 } })
  const log: string[] = []
  const crashes: Error[] = []
  page.on('console', message => log.push(message.text()))
  page.on('pageerror', error => crashes.push(error))
  onTestFinished(async () => {
    await page.close()
    expect(crashes).toEqual([])
    expect(log.join()).not.toContain(zs)
  })
  await page.goto(site.url)
  const session = await page.context().newCDPSession(page)

  /** Not `page.evaluate`, which the browser counts as a gesture. */
  const evaluate = async <Result>(expression: string): Promise<Result> => {
    const options = { expression, returnByValue: true, awaitPromise: true, userGesture: hasGesture }
    const { result, exceptionDetails } = await session.send('Runtime.evaluate', options)
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description)
    return result.value
  }

  const readEvents = () => evaluate<PlayerEvent[]>('playerEvents')

  /** Forgets the events so far, and calls the command. */
  const call = <Name extends keyof Commands>(name: Name, ...args: Parameters<Commands[Name]>) =>
    evaluate<void>(`playerEvents.length = 0; player.${name}(...${JSON.stringify(args)})`)

  /** Waits for an event of the type since the last command, and returns the latest. */
  const waitFor = <Type extends PlayerEvent['type']>(type: Type, matches = (_event: EventOf<Type>) => true) =>
    vi.waitFor(async () => {
      const events = await readEvents()
      const event = events.filter((event): event is EventOf<Type> => event.type === type).findLast(matches)
      if (!event) throw new Error(`No such "${type}" in ${JSON.stringify(events.slice(-12))}`)
      return event
    }, PATIENCE)

  const load = ({ id }: { id: number }, params: Partial<PlayerParams> = {}) => {
    const ottAnalytics = { partnerId: PARTNER_ID, baseUrl: `${site.service.url}/api_v3/`, zs, timerInterval: 30 }
    return call('loadMedia', id, zs, { ...MEDIA, plugins: { ottAnalytics }, ...params })
  }

  await call('setup', PARTNER_ID, { ...site.setupOptions, ...setup })

  return {
    page,
    zs,
    evaluate,
    call,
    load,
    waitFor,
    readEvents,
    /** Without the events that come all the time. */
    readNames: async () => describeEvents(await readEvents()).filter(name => name !== 'timeUpdate'),
    readVideo: <Name extends keyof HTMLVideoElement>(name: Name) =>
      evaluate<HTMLVideoElement[Name]>(`document.querySelector('video').${name}`),
    /** Loads, and waits until the playhead moves. */
    play: async (asset: { id: number }, params?: Partial<PlayerParams>) => {
      await load(asset, params)
      return waitFor('timeUpdate')
    },
  }
}

export type OpenedPlayer = Awaited<ReturnType<typeof openPlayer>>
