/*
 * Lays out the operator's pages and the rails on them, in the order in which they are listed.
 * Rails come from `railsFor(screen)` and are filled from numbered collections, while the guide,
 * the recordings and the settings have builders of their own. Adult assets are kept out by
 * `NO_ADULT_ASSETS`, set on a page by default or on single rails where the page cannot carry it.
 * Menu entries find the pages by `reference`, so the two must change together.
 */
import { COLLECTIONS as FROM } from '../catalogue/collections'
import type { Category, CategorySettings, Screen } from './Category'
import type { IconName } from './icons'
import { cards, gridCards } from './pictures'
import { NO_ADULT_ASSETS, railsFor } from './rails'

/** The customer type of private households. Nodes that deny it show only to business customers. */
const CONSUMERS = ['1']
/** A device brand id. */
export const COMPUTER = 23

/**
 * Returns a copy and leaves the rail as it was. The rail's own settings are spread last, so a rail
 * that sets the same key keeps its value.
 */
const withoutAdultAssets = (rail: Category): Category => ({
  ...rail,
  settings: { ...NO_ADULT_ASSETS, ...rail.settings },
})

/**
 * The builders called at the end are constants declared further down. That works because they are
 * read when this function runs; calling it while the module is still loading would throw.
 */
export const buildPages = (screen: Screen): Category[] => {
  const rails = railsFor(screen)
  const isTelevision = screen === 'television'

  // Passing `settings` replaces the default as a whole and does not add to it, so a page with
  // settings of its own loses the adult filter unless it spreads `NO_ADULT_ASSETS` again. Kids
  // does so, Home filters its rails instead, and "After midnight" goes without the filter because
  // adult titles are what it shows.
  const page = (
    name: string,
    reference: string,
    children: Category[],
    settings: CategorySettings = NO_ADULT_ASSETS,
  ): Category => ({
    name,
    reference,
    type: 'page/container',
    settings: { display_name: name, anchors: [reference], ...settings },
    children,
  })

  // Home cannot use the page-wide filter, as that would also cover its first rail. The rails after
  // it are therefore wrapped one by one, and a new rail belongs inside the mapped list to be
  // filtered too. The two television rails are added after the mapping and stay unwrapped. On
  // Kids, the query lets through assets rated 0 or 7 or with an empty rating.
  return [
    page(
      'Home',
      'homepage',
      [
        // Not filtered here: a hero rail shows adult channels only to households that have the add-on.
        rails.live('On now', FROM.onNow),
        ...[
          rails.continueWatching('Continue watching'),
          rails.titles('Fresh this week', FROM.fresh, { show_top_shelf_rail_ui: true }),
          // Has a store but no view: pages skip it, like any rail of a type that they don't support.
          rails.suggested('Made for you'),
          rails.missed('Missed last night?', FROM.missedLastNight),
          rails.titles('For a rainy Sunday', FROM.rainySunday),
          rails.missedSeries('Catch up on', FROM.catchUpSeries),
          rails.rentals('Your rentals'),
          rails.recordings('Recorded for you'),
          rails.titles('Leave the light on', FROM.suspense),
          rails.links('Shortcuts', FROM.shortcuts),
        ].map(withoutAdultAssets),
        ...(isTelevision
          ? [rails.applications('Applications'), rails.found('From other applications', 'Lantern', 'Lantern Cinema')]
          : []),
      ],
      { present_player: true },
    ),
    page('Films', 'films_page', [
      rails.titles('Praised by viewers', FROM.praised),
      rails.titles('Included in your plan', FROM.included, { enable_filter_by_entitlement: true }),
      rails.titles('Laughing is allowed', FROM.laughter),
      rails.titles('Home before ten', FROM.underNinetyMinutes),
      rails.titles('Other worlds', FROM.otherWorlds),
      rails.titles('Love, more or less', FROM.love),
      rails.titles('It really happened', FROM.trueStories),
      rails.titles('In another century', FROM.onceUponATime),
      rails.titles('On the house', FROM.free),
    ]),
    page('Series', 'series_page', [
      rails.titles('A weekend’s worth of series', FROM.weekendSeries),
      rails.titles('Who did it?', FROM.crimeSeries),
      rails.missedSeries('Catch up on', FROM.catchUpSeries),
      rails.missed('Later today', FROM.tonight),
    ]),
    page('Premium', 'premium_page', [
      rails.logo('Premium', FROM.premiumLogo),
      rails.titles('The cinema shelf', FROM.cinema),
      rails.titles('Rent tonight', FROM.rentTonight),
      rails.rentals('Your rentals'),
      rails.titles('Only with Vesper', FROM.vesper, {
        in_app_link: 'vesper_grid',
        target_grid_category_id: 'vesper_grid',
      }),
      rails.titles('For a long evening', FROM.longEvening),
    ]),
    page(
      'Kids',
      'kids_page',
      [
        rails.channels('Channels for children', FROM.kidsChannels),
        rails.titles('Small explorers', FROM.smallExplorers, { present_rating: false }),
        rails.missed('Again, again!', FROM.kidsAgain),
      ],
      {
        ...NO_ADULT_ASSETS,
        hide_parental_assets: true,
        hide_parental_assets_wSQL: "(and (or ParentalRating='' ParentalRating='0' ParentalRating='7'))",
        background_color: '#10211f',
      },
    ),
    page('After midnight', 'late_page', [rails.titles('After midnight', FROM.adult, { present_rating: false })], {
      parental_pin_protected: true,
      background_color: '#190f14',
    }),
    buildGuide(screen),
    buildRecordings(screen),
    buildSettings(),
  ]
}

/**
 * Builds the programme guide, which has a week in each direction where the channel bar has two
 * days. The card settings are spread first, so the guide's own settings win if a key appears in
 * both.
 */
const buildGuide = (screen: Screen): Category => ({
  name: 'Guide',
  reference: 'epg_page',
  type: 'page/epg',
  settings: {
    ...cards(screen, 'landscape'),
    anchors: ['epg_page'],
    prime_time: 19,
    max_epg_date_backward: 7,
    max_epg_date_forward: 7,
    linear_channels_batches_presentation_order: ['lcn'],
    present_X_most_watched_count: 5,
    present_X_most_watched_period: 2,
    present_favorite_indicator: true,
  },
  // The first collection is the default channel list, the others are its filters.
  collections: [
    FROM.allChannels,
    FROM.sportChannels,
    FROM.filmChannels,
    FROM.kidsChannels,
    FROM.knowledgeChannels,
    FROM.newsChannels,
    FROM.musicChannels,
    FROM.nearbyChannels,
  ],
})

/**
 * Builds the recordings page around a single rail.
 */
const buildRecordings = (screen: Screen): Category => {
  const rail = railsFor(screen).recordings('Recordings')
  // Only the height is taken from the grid's card settings. It replaces the rail's own height
  // below, while the rail's other settings are kept.
  const { asset_image_height } = gridCards(screen, 'landscape')
  return {
    name: 'Recordings',
    reference: 'recordings_page',
    type: 'page/npvr',
    settings: { ...cards(screen, 'landscape'), anchors: ['recordings_page'] },
    children: [{ ...rail, settings: { ...rail.settings, asset_image_height } }],
  }
}

/**
 * Makes one entry of the settings page. `rest` is spread last and can add a reference, settings or
 * collections, or even replace the name and icon.
 */
const subpage = (name: string, subtype: string, icon: IconName, rest: Partial<Category> = {}): Category => ({
  name,
  type: `subpage/${subtype}`,
  icon,
  ...rest,
})

/**
 * Builds the settings page, which is the same on both screens and so takes no `screen`. Three
 * subpages deny the consumer type and thus show only to business customers: bills and help,
 * purchases, and blocked channels. The plan page takes its add-ons, featured plans and partner
 * plans from separate collections, and lists the computer brand among the devices denied for
 * purchases.
 */
const buildSettings = (): Category => ({
  name: 'Settings',
  reference: 'settings_page',
  type: 'page/settings',
  settings: { anchors: ['settings_page'], display_logout_button: true },
  children: [
    subpage('Your plan', 'subscription', 'plan', {
      reference: 'subscription_rail',
      settings: {
        hide_prices: false,
        allow_cancellation: true,
        external_portal_url: 'https://lumo.example/plan',
        addon_collection: FROM.addOns,
        hero_collection: FROM.plansOfTheMonth,
        not_applicable_collection: FROM.partnerPlans,
        purchase_device_brand_denial_list: [COMPUTER],
      },
    }),
    subpage('Parental control', 'parental_control', 'shield', {
      settings: { parental_age_groups: '7,12,16,18' },
    }),
    subpage('Favourite channels', 'favorites', 'heart', {
      settings: { asset_image_height: 200 },
      collections: [FROM.allChannels],
    }),
    subpage('Devices', 'devices', 'devices', {
      settings: { show_manage_devices_button: true, concurrency_player_error_ttl: 15, concurrency_buymore: true },
    }),
    subpage('Languages', 'language', 'globe'),
    subpage('Picture quality', 'preferred_video_quality', 'quality'),
    subpage('Bills and help', 'link_list', 'link', {
      settings: { user_type_denial_list_for_ui_components: CONSUMERS },
      collections: [FROM.selfService],
    }),
    subpage('Purchases', 'transaction_history', 'receipt', {
      settings: { user_type_denial_list_for_ui_components: CONSUMERS },
    }),
    subpage('Blocked channels', 'blocked_channels', 'lock', {
      settings: { user_type_denial_list_for_ui_components: CONSUMERS },
    }),
  ],
})
