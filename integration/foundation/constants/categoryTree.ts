/** Pages and rails that are found by reference instead of by id. */
export const PREDEFIENED_REFERENCES = {
  home: 'homepage',
  epg: 'epg_page',
  recordings: 'recordings_page',
  search: 'search_page',
  grid: 'default_grid',
  subscriptionRail: 'subscription_rail',
} as const

/** Days that the guide reaches back and forward when its page sets no range. */
export const MAX_EPG_PERIOD = 7

/** The tag "UIDA_structure_type" of a node. */
export enum UIDAStructureTypeEnum {
  aside = 'aside',
  root = 'root',
  page = 'page',
  widget = 'widget',
  menu = 'menu',
  subpage = 'subpage',
}

/** The tag "UIDA_presentation_type" of a node. */
export enum UIDAPresentationTypeEnum {
  container = 'container',
  menu = 'menu',
  hero = 'hero',
  cw = 'cw',
  collection = 'collection',
  footer = 'footer',
  apps = 'apps',
  zapper = 'zapper',
  folder = 'folder',
  login = 'login',
  settings = 'settings',
  subscription = 'subscription',
  asset_details_page = 'asset_details_page',
  blocked_channels = 'blocked_channels',
  parental_control = 'parental_control',
  epg = 'epg',
  applications = 'applications',
  language = 'language',
  favorites = 'favorites',
  devices = 'devices',
  link_list = 'link_list',
  transaction_history = 'transaction_history',
  npvr = 'npvr',
  preferred_video_quality = 'preferred_video_quality',
  series_catch_up = 'series_catch_up',
  grid = 'grid',
  tvod = 'tvod',
  menu_item = 'menu_item',
  menu_sub = 'menu_sub',
  suggested = 'suggested',
  channel_api = 'channel_api',
  search = 'search',
  top_shelf = 'top_shelf',
  series_recordings = 'series_recordings',
  player = 'player',
}

/** Rails that a details page adds. */
export enum PresentationAdditionalTypeEnum {
  series_additional_rail = 'series_additional_rail',
  record_additional_rail = 'record_additional_rail',
}

export enum MetaFeatureType {
  PAGE = 'page',
  WIDGET = 'widget',
}

/** Where a menu item or an asset that is a link leads. */
export enum TypeOfApplicationLink {
  page = 'page',
  asset = 'asset',
  external = 'external',
  grid = 'grid',
}

/** How a menu item shows. */
export enum DisplayType {
  text = 'text',
  image = 'image',
  both = 'both',
  textOnly = 'textOnly',
  imageOnly = 'imageOnly',
}

export enum MenuItemPin {
  left = 'left',
  right = 'right',
}

/** Buttons of the login page. */
export enum ButtonTypes {
  login = 'login',
  sign_up = 'sign_up',
}

export enum ShowMoreActions {
  grid = 'grid',
  deeplink = 'deeplink',
}
