/*
 * Builds the main menu and the footer as category trees. Both pass their entries through
 * `menuItem`, which turns a short description into a node with link settings. The main menu comes
 * from a fixed table and the footer from links to outside pages, and only the menu depends on the
 * screen.
 */
import { COLLECTIONS } from '../catalogue/collections'
import type { Category, Screen } from './Category'
import type { IconName } from './icons'
import { imageTypeId } from './pictures'

interface Entry {
  name: string
  icon: IconName
  /**
   * The reference of a page or grid, or a full address if `kind` is 'external'.
   */
  link: string
  kind?: 'page' | 'grid' | 'external'
  /** Id of the collection that a grid shows. */
  collection?: number
}

/**
 * Menu order is the order of this table. Each link must equal the `reference` of a node in the
 * pages or the aside, or the entry leads nowhere.
 */
const ENTRIES: Entry[] = [
  { name: 'Home', icon: 'home', link: 'homepage' },
  { name: 'Guide', icon: 'guide', link: 'epg_page' },
  { name: 'Films', icon: 'film', link: 'films_page' },
  { name: 'Series', icon: 'series', link: 'series_page' },
  { name: 'Premium', icon: 'star', link: 'premium_page' },
  { name: 'Kids', icon: 'balloon', link: 'kids_page' },
  { name: 'Recordings', icon: 'record', link: 'recordings_page' },
  { name: 'Newly arrived', icon: 'spark', link: 'fresh_grid', kind: 'grid', collection: COLLECTIONS.fresh },
  { name: 'After midnight', icon: 'moon', link: 'late_page' },
]

/**
 * Entries without a `kind` link to a page. `collection` stays undefined except for grids, which
 * are templates and need to be told what to show.
 */
const menuItem = ({ name, icon, link, kind = 'page', collection }: Entry, display: string): Category => ({
  name,
  type: 'menu/menu_item',
  icon,
  settings: {
    type_of_app_link: [kind],
    in_app_link: link,
    attached_collection_id: collection,
    display_type: [display],
    asset_presentation_image_type: imageTypeId('1x1'),
  },
})

export const buildMenu = (screen: Screen): Category => ({
  name: 'Menu',
  type: 'menu/menu',
  children: ENTRIES.map(entry => menuItem(entry, screen === 'television' ? 'text' : 'both')),
})

/** Shown at the bottom of the "More" screen on phones and tablets. */
export const buildFooter = (): Category => {
  // The path is appended to the operator's address, so an empty path leads to its start page.
  const link = (name: string, path: string, display: string, icon: IconName = 'link') =>
    menuItem({ name, icon, link: `https://lumo.example/${path}`, kind: 'external' }, display)
  return {
    name: 'Footer',
    type: 'menu/footer',
    children: [
      {
        name: 'Links',
        type: 'menu/menu_sub',
        children: [
          { ...link('Lumo', '', 'image'), picture: ['logo-lumo', 'title_logo'] },
          link('Newsletter', 'newsletter', 'image', 'letter'),
          link('Stories', 'stories', 'image', 'spark'),
          link('Help', 'help', 'text'),
          link('Privacy', 'privacy', 'text'),
          link('Imprint', 'imprint', 'text'),
        ],
      },
    ],
  }
}
