/*
 * Builds the branch of the operator's tree that lies outside the pages, as one folder of widgets
 * and special pages. The card settings for the given screen are worked out once and spread into
 * the nodes, while two local helpers stamp out the details and grid templates. Menu entries and
 * rails elsewhere link to these nodes by reference, so a changed reference such as `fresh_grid`
 * must be changed there too. Each call returns a new tree.
 */
import { COLLECTIONS } from '../catalogue/collections'
import type { Category, CategorySettings, Screen } from './Category'
import { cards, gridCards, imageTypeId } from './pictures'
import { NO_ADULT_ASSETS, railsFor } from './rails'

/** The nodes outside the pages: sign-in, the channel bar, search, and the templates of details and grid pages. */
export const buildAside = (screen: Screen): Category => {
  const isTelevision = screen === 'television'
  const landscape = cards(screen, 'landscape')
  const posters = cards(screen, 'poster')

  // Makes one details template for an asset type. Without a `struct` the node is named "everything
  // else" and its `asset_struct` stays undefined, which marks it as the template for types that
  // have none of their own.
  const details = (struct: string | undefined, settings: CategorySettings): Category => ({
    name: `Details: ${struct ?? 'everything else'}`,
    type: 'widget/asset_details_page',
    settings: { asset_struct: struct, ...settings },
  })

  // Makes a grid template whose reference doubles as its anchor, so links have one name to aim at.
  // The given settings are spread last and win over the shared ones: the series grid turns
  // `present_rating` off this way.
  const grid = (name: string, reference: string, settings: CategorySettings): Category => ({
    name,
    reference,
    type: 'widget/grid',
    settings: {
      anchors: [reference],
      present_rating: true,
      rating_provider: 'star',
      present_rating_source_logo: true,
      present_entitlement_indicator: true,
      present_favorite_indicator: true,
      ...settings,
    },
  })

  // In the nodes below, a setting written after a spread replaces the value from the spread.
  // Search on television therefore gets an image height of 222, while on handhelds the spread of
  // `false` adds nothing and the landscape value stays. The film and series details replace the
  // poster height in the same way, with 560 on television and 240 otherwise. The applications node
  // exists on both screens but has children only on television.
  return {
    name: 'Aside',
    type: 'aside/folder',
    children: [
      {
        name: 'Sign in',
        type: 'widget/login',
        picture: ['aurora-night', '16x9', 'height', '1080'],
        collections: [COLLECTIONS.signInButtons],
      },
      {
        name: 'Channel bar',
        type: 'widget/zapper',
        settings: {
          ...landscape,
          max_epg_date_backward: 2,
          max_epg_date_forward: 2,
          linear_channels_batches_presentation_order: ['lcn'],
          zapper_show_duration_in_seconds: 6,
        },
        collections: [COLLECTIONS.allChannels],
      },
      {
        name: 'Search',
        reference: 'search_page',
        type: 'page/search',
        settings: {
          ...landscape,
          ...(isTelevision && { asset_image_height: 222 }),
          ...NO_ADULT_ASSETS,
          anchors: ['search_page'],
          end_search_time_in_milliseconds: 500,
          recommendations_collection_id: COLLECTIONS.searchedOften,
          search_main_discovery_attributes: ['name', 'original_name', 'actors', 'director'],
          max_numbers_of_history_search_list: 10,
          sorting_type: 'name',
        },
        collections: [COLLECTIONS.everything],
      },
      grid('Everything', 'default_grid', gridCards(screen, 'landscape')),
      grid('Posters', 'poster_grid', gridCards(screen, 'poster')),
      // The menu marks its entry on every page with the entry's link, so that has a grid of its own.
      grid('Newly arrived', 'fresh_grid', gridCards(screen, 'poster')),
      grid('Series of the week', 'series_grid', { ...gridCards(screen, 'landscape'), present_rating: false }),
      // Named after the partner, whose logo it shows.
      grid('Vesper', 'vesper_grid', gridCards(screen, 'poster')),
      details(undefined, { ...landscape, rental_badge_boundary: '24' }),
      details('Movie', { ...posters, asset_image_height: isTelevision ? 560 : 240, rental_badge_boundary: '24' }),
      details('Series', { ...posters, asset_image_height: isTelevision ? 560 : 240 }),
      details('Episode', { ...landscape, rental_badge_boundary: '24' }),
      details('Program', landscape),
      details('Linear', landscape),
      details('recording', landscape),
      {
        name: 'Applications',
        type: 'widget/applications',
        settings: { anchors: ['app'] },
        children: isTelevision ? [railsFor(screen).applications('Applications')] : [],
      },
      {
        name: 'Series recordings',
        type: 'page/series_recordings',
        settings: {
          recording_expiration_boundary: 5,
          series_type_scheduled_recordings_rail_title: 'rail.scheduledRecordings.title',
        },
        children: [railsFor(screen).recordings('Still to come')],
      },
      {
        name: 'Top shelf',
        type: 'widget/top_shelf',
        settings: { asset_presentation_image_type: imageTypeId('background'), present_rating: true },
      },
    ],
  }
}
