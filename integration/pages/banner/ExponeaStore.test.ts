/*
 * Checks what `exponeaStore` makes of a banner reply and what it sends to get one. The tests go
 * through `loadBanner`, which sets the configuration, scripts the reply, runs `init` and returns
 * `bannerData`; the request is then read back from the shared `fetch` mock.
 */
import { describe, expect, it } from 'vitest'
import { stores } from '../../container'
import { toDmsRecord } from '../../foundation/dms/toDmsRecord'
import { freshStores } from '../../testing/freshStores'
import { lastBodyOf, scriptFetch } from '../../testing/scriptedFetch'

const fetch = scriptFetch()
const CLOSE = { position: 'down', text: 'Close', type: 'close', link: null }

const loadBanner = async (reply: Response, enable = true) => {
  const exponea = { enable, endpointsUiUrl: 'https://ui.example', authorization: 'key', defaultDisplayTimeInSeconds: 8 }
  freshStores().dmsStore.dms = toDmsRecord({ Gateways: { RestGW: '' }, MediaTypes: {}, FilesFormat: {}, exponea })
  fetch.mockResolvedValue(reply)
  await stores.exponeaStore.init('popup', 'homepage')
  // Ready is expected after a failed or disabled request too, so null means no banner rather than
  // one still loading.
  expect(stores.exponeaStore.isReady).toBe(true)
  return stores.exponeaStore.bannerData
}

describe('ExponeaStore', () => {
  // A time of 0 gives way to the configured 8 seconds, while 3 is kept. An empty button list gets
  // `CLOSE`, but missing buttons give no banner.
  it.each([
    {
      reply: { display: true, buttons: [], time: 0, title: 'Offer' },
      banner: { display: true, buttons: [CLOSE], time: 8, title: 'Offer' },
    },
    {
      reply: { display: true, buttons: [{ type: 'close' }], time: 3 },
      banner: { display: true, buttons: [{ type: 'close' }], time: 3 },
    },
    { reply: { display: false, buttons: [] }, banner: null },
    { reply: { display: true }, banner: null },
    { reply: { display: true, buttons: [] }, status: 500, banner: null },
  ])('turns $reply into $banner', async ({ reply, status, banner }) => {
    // Cases without a `status` pass undefined, which `Response.json` takes as 200.
    expect(await loadBanner(Response.json(reply, { status }))).toEqual(banner)
  })

  it('sends its authorisation but no cookies, and leaves out what it does not know', async () => {
    await loadBanner(Response.json({}))
    expect(fetch.mock.lastCall?.[1]).toMatchObject({ credentials: 'omit', headers: { Authorization: 'key' } })
    expect(lastBodyOf(fetch)).toEqual({
      customer_ids: {},
      params: {
        banner_type: 'popup',
        page: 'homepage',
        device_type: 'web',
        lang: stores.localizationStore.displayLanguage,
      },
    })
  })

  it('asks nothing while it is disabled', async () => {
    // The same reply gives a banner when enabled, so null here comes from the switch.
    expect(await loadBanner(Response.json({ display: true, buttons: [] }), false)).toBeNull()
    expect(fetch).not.toHaveBeenCalled()
  })
})
