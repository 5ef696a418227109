import type { Endpoints } from '../server/Endpoints'

/** What the earlier set-top-box software knew of its viewers, by MAC address; anybody else had the usual settings. */
const FORMER_SETTINGS = { pl_aud_lang_p1: 'eng', pl_subt_lang_p1: '', ui_language: 'en', stream_quality: 'UHD' }

/** Small services that the configuration names beside the operator's own. */
export const sideServices: Endpoints = {
  'GET /ping': () => ({ status: 204 }),
  'HEAD /ping': () => ({ status: 204 }),
  // "IPTV" would ask for the operator's multicast streams, which a demo has none of.
  'GET /network-mode': () => ({ body: { networkMode: 'OTT' } }),

  'GET /migration/settings/:mac': () => ({ body: FORMER_SETTINGS }),
  'POST /migration/status/:mac': () => ({ status: 204 }),
  'POST /migration/report/:subscription': () => ({ status: 204 }),

  'POST /trace': ({ body }) => ({ body: { sessionId: body.session || 'local' } }),
}
