import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { firstValueFrom } from 'rxjs'
import { buildCatalogue } from '../../local-service/catalogue/buildCatalogue'
import { TUTORIAL_ID } from '../../local-service/catalogue/tutorial'
import { startLocalService } from '../../local-service/startLocalService'
import { ENCRYPTED_TITLE } from '../../local-service/streams/licence'
import { bundlePage } from '../../scripts/bundlePage'
import { requireChromium } from '../../scripts/chromium'
import { SERVICE_PLACEHOLDER } from '../../scripts/exportBundles'
import { OttUserLoginAction, RevudaClient } from '../../service-client'
import type { SetupOptions } from '../../src/platform/player/commands'
import { serveFolder } from '../serveFolder'

export const PARTNER_ID = 3001

/**
 * The service's time starts here, so that the same programmes are on the air in every run. The first channel's has run
 * for 50 minutes, more than a player may keep of a stream that grows.
 */
const START = new Date(2026, 2, 11, 20, 50)

const findAssets = () => {
  const catalogue = buildCatalogue(START)
  const now = START.getTime() / 1000
  const [channel, nextChannel] = catalogue.channels
  const programmes = channel ? catalogue.programmes(channel.id) : []
  const running = programmes.find(({ endDate = 0 }) => endDate > now)
  const past = programmes.findLast(({ endDate = 0, enableCatchUp }) => endDate < now && enableCatchUp)
  const titled = (title: string) => [...catalogue.assets.values()].find(({ name }) => name === title)
  const [film, encrypted, notBought] = ['Harbour Lights', ENCRYPTED_TITLE, 'Arena 2'].map(titled)
  if (!channel || !nextChannel || !running || !past || !film || !encrypted || !notBought)
    throw new Error('The demo catalogue lacks an asset that the player is tried with')
  return { channel, nextChannel, running, past, film, encrypted, notBought, tutorial: { id: TUTORIAL_ID } }
}

/** Serves one page beside a local service, and starts a browser that demands a gesture for sound, as a viewer's does. */
export const startPlayerSite = async (entry: string, bundle = bundlePage) => {
  const folder = await mkdtemp(join(tmpdir(), 'player-page-'))
  await writeFile(join(folder, 'index.html'), await bundle(entry))
  const offsetMs = START.getTime() - Date.now()
  const getNowMs = () => Date.now() + offsetMs
  const service = await startLocalService({ port: 0, now: () => new Date(getNowMs()) })
  const server = await serveFolder(folder, SERVICE_PLACEHOLDER, service.url)
  const args = ['--autoplay-policy=document-user-activation-required']
  const browser = await chromium.launch({ executablePath: await requireChromium(), args })
  const createClient = (zs?: string) => new RevudaClient({ endpointUrl: service.url, clientTag: 'test' }, { zs })

  const setupOptions: SetupOptions = {
    serverUrl: service.url,
    trackSelection: { audioLanguage: 'en', textLanguage: '' },
    lowLatencyConfig: { targetOffsetMs: 10_000 },
    loadControlBuffers: { maxPlayerBufferMs: 50_000, minBufferAfterReBufferMs: 5000, backBufferDurationMs: 0 },
  }

  return {
    url: server.url,
    service,
    browser,
    assets: findAssets(),
    setupOptions,
    getNowMs,
    createClient,

    /** Returns the session token. */
    signIn: async (username = 'alex'): Promise<string> => {
      const login = new OttUserLoginAction({
        partnerId: PARTNER_ID,
        username,
        password: 'demo',
        udid: 'player-test',
      })
      const { loginSession } = await firstValueFrom(createClient().request(login))
      return loginSession?.zs ?? ''
    },

    close: async () => {
      await browser.close()
      await Promise.all([server.close(), service.close(), rm(folder, { recursive: true, force: true })])
    },
  }
}

export type PlayerSite = Awaited<ReturnType<typeof startPlayerSite>>
