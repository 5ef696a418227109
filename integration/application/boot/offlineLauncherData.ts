import { createCategory } from '../../catalogue/categories/createEmptyNode'
import type { MergedCategory } from '../../catalogue/categories/MergedCategory'

type Details = Partial<Pick<MergedCategory, 'metas' | 'tags' | 'channels' | 'unifiedChannels' | 'children'>>

/** `kind` is the structure type and the presentation type; `since` is in seconds. */
const node = (name: string, id: number, kind: [string, string], since: number, details: Details = {}) =>
  createCategory({
    name,
    id,
    structId: 0,
    virtualAssetId: 0,
    ...details,
    metas: { ...details.metas, CategoryId: id, CatalogStartDateTime: since },
    tags: { UIDA_structure_type: kind[0], UIDA_presentation_type: kind[1], ...details.tags },
  })

const collection = (id: number, name: string) => ({ channels: [id], unifiedChannels: [{ id, name }] })

const NO_DESIGN = {
  focus_color: '',
  background_color: '',
  text_color: '',
  font_type: '',
  selected_color: '',
  font_size: 0,
  asset_image_height: 0,
}
const PLAIN_RAIL = { ...NO_DESIGN, rail_items_limit: 0, present_show_more: false }
const HOME = { hide_adult_assets: false, present_player: true }
const LANDSCAPE = { asset_presentation_ratio: '16x9', asset_presentation_form: 'landscape' }
const POSTERS = { asset_presentation_ratio: '2x3', asset_presentation_form: 'posters' }

const detailsPage = (name: string, id: number, since: number, tags: Details['tags'], metas: Details['metas']) =>
  node(name, id, ['page', 'asset_details_page'], since, { tags, metas: { ...NO_DESIGN, ...metas } })

const applicationsPage = node('Applications', 8245, ['page', 'applications'], 1600006084, {
  tags: { device_brand_denial_list_for_ui_components: '1' },
  metas: PLAIN_RAIL,
  children: [
    node('Top Menu', 8563, ['menu', 'menu'], 1600852029, {
      ...collection(364897, 'New Menu'),
      metas: {
        ...NO_DESIGN,
        filtering_wSQL: '',
        present_entitlement_indicator: false,
        hide_adult_assets: false,
        present_favorite_indicator: false,
        hide_parental_assets: false,
        hide_adult_assets_wSQL: '',
        hide_parental_assets_wSQL: '',
        default_channel: 0,
        present_X_most_watched_period: 0,
        present_X_most_watched_count: 0,
        present_current_programs: false,
        program_refresh_frequency: 0,
      },
    }),
    node('Applications', 8458, ['widget', 'apps'], 1600767652, { metas: PLAIN_RAIL }),
    node('Games', 8459, ['widget', 'apps'], 1600767725, { metas: PLAIN_RAIL }),
  ],
})

const zapper = node('Zapper', 8249, ['widget', 'zapper'], 1600006119, {
  ...collection(364718, 'All Linear'),
  tags: { asset_presentation_ratio: '16x9' },
  metas: {
    ...NO_DESIGN,
    focus_color: '#ffffff',
    background_color: '#000000',
    text_color: '#ffffff',
    font_size: 14,
    filtering_wSQL: '',
    hide_adult_assets: true,
    hide_parental_assets: false,
    hide_adult_assets_wSQL: '',
  },
})

const additionalPages = node('Additional Pages', 8244, ['aside', 'folder'], 1600006078, {
  children: [
    applicationsPage,
    detailsPage(' Package Page', 8246, 1600006094, LANDSCAPE, {
      font_size: 20,
      asset_image_height: 1080,
      asset_struct: 'Package',
    }),
    detailsPage('Movie Page', 8247, 1600006104, POSTERS, { asset_image_height: 600, asset_struct: 'Movie' }),
    detailsPage('Default Asset Page', 8248, 1600006115, LANDSCAPE, {
      background_color: '#3358FF',
      asset_image_height: 300,
      asset_struct: 'Default',
    }),
    zapper,
    detailsPage('Program Page', 9107, 1602149040, POSTERS, {
      text_color: '#F333FF',
      font_size: 20,
      asset_image_height: 400,
      asset_struct: 'Program',
    }),
    // The root store requires one, although nobody can sign in offline.
    node('Login', 9108, ['widget', 'login'], 1602149040),
  ],
})

/** The launcher's pages that work without the service. */
export const offlineLauncherData: MergedCategory = node('Offline', 6661, ['root', 'container'], 1593686700, {
  tags: { asset_presentation_form: 'circle' },
  metas: {
    background_color: '#06062d',
    font_type: 'OpenSans',
    font_size: 1.2,
    text_color: '#ffffff',
    focus_color: '#ffffff',
    selected_color: '#ffffff',
    hide_adult_assets: true,
    hide_adult_assets_wSQL: "(and adult='0')",
    hide_parental_assets: false,
    asset_image_height: 250,
  },
  children: [
    node('Root Main Menu', 7318, ['menu', 'menu'], 1594644053, { channels: [364792] }),
    node('Home Page', 6663, ['page', 'container'], 1593687099, {
      metas: HOME,
      children: [
        node('Main Menu', 7311, ['menu', 'menu'], 1594628986, { channels: [364662] }),
        node('Apps', 7634, ['widget', 'apps'], 1595837738, {
          metas: { device_brand_denial_list_for_ui_components: '2,3,4,5' },
        }),
      ],
    }),
    node('Home Page', 6663, ['page', 'applications'], 1593687099, { metas: HOME }),
    additionalPages,
  ],
})
