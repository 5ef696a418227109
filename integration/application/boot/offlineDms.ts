import { normalizingProviderData } from '../../foundation/dms/providers'
import { type DmsRecord, toDmsRecord } from '../../foundation/dms/toDmsRecord'

const MEDIA_TYPES = [
  'Episode',
  'Movie',
  'Series',
  'Linear',
  'Program',
  'Season',
  'Package',
  'Person',
  'Logo',
  'in_application_link_asset',
]

/** The configuration of a boot without the service. What isn't named here has the reader's default. */
export const createOfflineDms = (): DmsRecord => ({
  ...toDmsRecord({
    Gateways: { RestGW: '' },
    MediaTypes: Object.fromEntries(MEDIA_TYPES.map(name => [name, name])),
    FilesFormat: {
      LIVE: ['STB_Devices_Main_DASH', 'mpegdash'],
      TRAILER: ['Trailer', 'applehttp'],
      VOD: ['WEB_Devices_Main_DASH', 'mpegdash'],
      WELCOME_POPUP: ['WEB_Devices_Main_DASH', 'mpegdash'],
    },
    analytics: { externalKey: '', plugins: [] },
    binge_watching: { enable_next_episode: true, enable_automatic_next_episode: true },
    bitrate_limitation_management: { bitrate_limit_set_by: 'user' },
    ForcedUpdateURL: {},
    apiVersion: '5.4.0',
    RootCategoryID: 0,
    consecutive_request_failures_limit: 2,
    bg_video: 0,
    loading_screen: { company_logo_url: '', loading_animation_url: '', loading_bg_color: '#fff' },
    Suggested_calculation_by_last_x_items: 0,
    Suggested_recalculation_period: 0,
    wrong_pin_tries_limit: 3,
    wrong_pin_timeout: 120,
    temporary_params: { end_voice_search_time_in_sec: 3 },
    MulticastParams: {
      HEVC_CAPABLE: false,
      WVCAS_CAPABLE: false,
      multicast_endpoint: '',
      multicast_indication_key: '',
      MULTICAST_PAUSE_RESUME_ABR_THRESHOLD: 30,
    },
    prePaidUserId: 1,
    searchCharacteristics: { GROUP_BY_VALUE: 'name' },
    exponea: { enable: false },
    show_cast_and_crew_in_search: true,
  }),
  mediaTypesValue: {},
  providers: {
    hbo: normalizingProviderData({
      metaKey: 'ExternalPackageProvider',
      metaValue: 'hbo',
      iOsStore: '',
      androidStore: '',
      lgStore: '',
      tizenStore: '',
      appPackageName: '',
      showPopupBeforePlayback: true,
    }),
  },
})
