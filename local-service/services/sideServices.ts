import type { Endpoints } from '../server/Endpoints'

/** Settings to migrate from the previous set-top-box software, by MAC address. Other boxes get the defaults. */
const FORMER_SETTINGS = { pl_aud_lang_p1: 'eng', pl_subt_lang_p1: '', ui_language: 'en', stream_quality: 'UHD' }

/** Auxiliary services whose URLs are in the configuration document. */
export const sideServices: Endpoints = {
  'GET /ping': () => ({ status: 204 }),
  'HEAD /ping': () => ({ status: 204 }),
  // "IPTV" would switch the application to multicast, which the demo doesn't have.
  'GET /network-mode': () => ({ body: { networkMode: 'OTT' } }),

  'GET /migration/settings/:mac': () => ({ body: FORMER_SETTINGS }),
  'POST /migration/status/:mac': () => ({ status: 204 }),
  'POST /migration/report/:subscription': () => ({ status: 204 }),

  'POST /trace': ({ body }) => ({ body: { sessionId: body.session || 'local' } }),
}
