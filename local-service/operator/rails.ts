import { MEDIA_TYPES, ratioOf } from '../catalogue/mediaTypes'
import type { Category, CategorySettings, Screen } from './Category'
import { cards, imageTypeId } from './pictures'

/** The filter of pages and rails without a PIN. */
export const NO_ADULT_ASSETS: CategorySettings = {
  hide_adult_assets: true,
  hide_adult_assets_wSQL: "(and adult!='1')",
}

const showMoreIn = (grid: string): CategorySettings => ({
  present_show_more: true,
  type_of_app_link: ['grid'],
  in_app_link: grid,
  target_grid_category_id: grid,
})

const { Movie, Episode } = MEDIA_TYPES

/** The rails that pages are made of, in the sizes of one kind of screen. */
export const railsFor = (screen: Screen) => {
  const rail = (
    type: string,
    name: string,
    settings: CategorySettings,
    collections: readonly number[] = [],
  ): Category => ({ name, type: `widget/${type}`, settings, collections })

  const landscape = cards(screen, 'landscape')
  const posters = cards(screen, 'poster')

  return {
    /** Live channels; the first one plays in the inline player. */
    live: (name: string, collection: number) =>
      rail(
        'hero',
        name,
        {
          ...landscape,
          channel_presentation_image_type: imageTypeId('16x9'),
          linear_channels_batches_presentation_order: ['fav', 'top_x', 'lcn'],
          present_X_most_watched_count: 5,
          present_X_most_watched_period: 2,
          present_current_programs: true,
          program_refresh_frequency: 240,
          present_favorite_indicator: true,
          default_channel: FIRST_CHANNEL,
        },
        [collection],
      ),

    continueWatching: (name: string) =>
      rail('cw', name, {
        ...landscape,
        statusEqual: ['progress'],
        typeIn: [Movie, Episode].join(),
        use_suppress: true,
        show_top_shelf_rail_ui: true,
      }),

    /** Posters of films and series; the whole collection opens as a grid. */
    titles: (name: string, collection: number, settings: CategorySettings = {}) =>
      rail(
        'collection',
        name,
        {
          ...posters,
          rail_items_limit: 40,
          present_rating: true,
          rating_provider: 'star',
          present_rating_source_logo: true,
          present_entitlement_indicator: true,
          ...showMoreIn('poster_grid'),
          ...settings,
        },
        [collection],
      ),

    suggested: (name: string) => rail('suggested', name, { ...posters, rail_items_limit: 20 }),

    /** Programmes of the last days. */
    missed: (name: string, collection: number) =>
      rail(
        'collection',
        name,
        {
          ...landscape,
          filtering_wSQL: "start_date>'-%PLAYABLE_CATCHUP_BUFFER_TIME%'",
          rail_items_limit: 40,
          ...showMoreIn('default_grid'),
        },
        [collection],
      ),

    missedSeries: (name: string, collection: number) =>
      rail(
        'series_catch_up',
        name,
        { ...landscape, group_by: 'SeriesID', new_episode_badge_days: 2, ...showMoreIn('series_grid') },
        [collection],
      ),

    rentals: (name: string) => rail('tvod', name, { ...posters, rental_badge_boundary: '24' }),

    recordings: (name: string) =>
      rail('npvr', name, { ...landscape, recording_expiration_boundary: 5, new_episode_badge_days: 3 }),

    channels: (name: string, collection: number) =>
      rail('collection', name, { ...cards(screen, 'square'), asset_presentation_form: ['circle'] }, [collection]),

    /** Links into the application; each may have its own image ratio. */
    links: (name: string, collection: number) =>
      rail('collection', name, { ...landscape, asset_image_source: ['manual'] }, [collection]),

    /** As the first rail of a page, its one item is shown as the page's logo. */
    logo: (name: string, collection: number) =>
      rail(
        'collection',
        name,
        {
          asset_presentation_ratio: [ratioOf('page_logo')],
          asset_presentation_image_type: imageTypeId('page_logo'),
          asset_image_height: screen === 'television' ? 50 : 25,
        },
        [collection],
      ),

    /** The applications installed on the box. Launcher build only. */
    applications: (name: string) =>
      rail('apps', name, {
        ...landscape,
        asset_presentation_form: ['landscape'],
        device_brand_denial_list_for_ui_components: [APPLE_TV],
      }),

    /** Results of the box's own channel search for these phrases. Launcher build only. */
    found: (name: string, phrase: string, packagePhrase: string) =>
      rail('channel_api', name, { search_channel_phrase: phrase, search_channel_package_phrase: packagePhrase }),
  }
}

/** Asset id of Lumo One, which leads the live rail until the viewer has watched a channel. */
const FIRST_CHANNEL = 11_001
/** A device brand id. */
const APPLE_TV = 102
