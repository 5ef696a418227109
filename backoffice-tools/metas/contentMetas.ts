import { QEL_FEATURE_NAME } from '../../integration'
import { RevudaMetaDataType } from '../../service-client'
import type { MetaTable } from './MetaDefinition'

/** Which content a node shows, and to whom. */
export const CONTENT_QEL_METAS: MetaTable = {
  parental_age_groups: {
    name: 'Parental Age Group',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'List of parental age groups.',
  },
  asset_struct: {
    name: 'Asset Type',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'Asset Type for Asset Details Page (Struct)',
  },
  global_linear_channels_collection_id: {
    name: 'The collection id of the collection that groups linear channels.',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText:
      'The collection id of the collection that groups linear channels.\n    To be cached at the session initiation process and use on the application at Hero, Zapper, and EPG page.',
  },
  cache_linear_channel_list: {
    name: 'On Load Caching',
    dataType: RevudaMetaDataType.boolean,
    features: [QEL_FEATURE_NAME],
    helpText: 'To Cache or Not Linear Channels',
  },
  present_favorite_indicator: {
    name: 'Favorite Indicator',
    dataType: RevudaMetaDataType.boolean,
    features: [QEL_FEATURE_NAME],
    helpText: 'Each item on the widget will present a favorite\n    indicator, in case it was favorite by the user.',
    dynamicData: { defaultValue: 'false' },
  },
  display_logout_button: {
    name: 'Display Logout Button',
    dataType: RevudaMetaDataType.boolean,
    features: [QEL_FEATURE_NAME],
    helpText: 'Logout button will be displayed according to value',
    dynamicData: { defaultValue: 'false' },
  },
  present_entitlement_indicator: {
    name: 'Entitlement Indicator',
    dataType: RevudaMetaDataType.boolean,
    features: [QEL_FEATURE_NAME],
    helpText:
      'Each item on the widget will present an entitlement indicator,\n    (usually a currency sign), in case the user is not entitled to the asset.',
    dynamicData: { defaultValue: 'false' },
  },
  linear_channels_filtering_wSQL: {
    name: 'Linear Channels Filtering W-SQL',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText:
      'The filtering wSQL is added to any asset request on the Linears channel request,\n    with an “AND“ operator. The other filtering requests are also concatenated.',
  },
  filtering_wSQL: {
    name: 'Filtering W-SQL',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText:
      "The filtering wSQL is added to any asset request on the widget with an 'AND' operator.\n\n    The containing page’s or other filtering requests are also concatenated.",
  },
  enable_filter_by_entitlement: {
    name: 'Filter by Entitlement',
    dataType: RevudaMetaDataType.boolean,
    features: [QEL_FEATURE_NAME],
    helpText: 'When this switch is turned ON, unentitled assets will be removed from the rail',
  },
  hide_adult_assets: {
    name: 'Hide Adult Assets',
    dataType: RevudaMetaDataType.boolean,
    features: [QEL_FEATURE_NAME],
    helpText:
      "The assets with the 'adult' flag with 'True' value,\n    will be hidden according to the presence of the TRUE value.\n    The assets will be hidden on all the widgets of the page.",
    dynamicData: { defaultValue: 'true' },
  },
  hide_adult_assets_wSQL: {
    name: 'Hide Adult Filtering W-SQL',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText:
      "The wSQL will be added and used on any page/widget\n    which will turn on the 'hide_adult_assets' flag.",
  },
  hide_parental_assets: {
    name: 'Hide Parental Assets',
    dataType: RevudaMetaDataType.boolean,
    features: [QEL_FEATURE_NAME],
    helpText:
      "The assets with the 'parental rating' higher than the user’s\n    'age_threshold', will be hidden according to the presence of the TRUE value.\n    The assets will be hidden on all the widgets of the page",
    dynamicData: { defaultValue: 'false' },
  },
  parental_pin_protected: {
    name: 'Protect With Parental PIN',
    dataType: RevudaMetaDataType.boolean,
    features: [QEL_FEATURE_NAME],
    helpText: 'Will require parental PIN',
  },
  hide_parental_assets_wSQL: {
    name: 'Hide Parental Filtering W-SQL',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText:
      "The wSQL will be added and used on any page/widget\n     which will turn on the 'hide_parental_assets' flag.",
  },
  user_type_denial_list_for_ui_components: {
    name: 'User Type Denial List For UI Components',
    dataType: RevudaMetaDataType.string,
    multipleValue: true,
    features: [QEL_FEATURE_NAME],
    helpText: 'List of user types to be denied access to the page.',
  },
  device_brand_denial_list_for_ui_components: {
    name: 'Brand Denial List For UI Components',
    dataType: RevudaMetaDataType.string,
    multipleValue: true,
    features: [QEL_FEATURE_NAME],
    helpText: 'List of brand ids to be denied access to the page.',
  },
  hide_prices: {
    name: 'Hide Price',
    dataType: RevudaMetaDataType.boolean,
    features: [QEL_FEATURE_NAME],
    helpText: 'Flag to indicate hiding prices for purchased add-ones',
  },
  allow_cancellation: {
    name: 'Allow Cancellation',
    dataType: RevudaMetaDataType.boolean,
    features: [QEL_FEATURE_NAME],
    helpText: 'Flag to indicate presenting the user with cancel button for add-on type subscriptions ',
  },
  addon_collection: {
    name: 'Addons Collection Id',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText: 'Collection id holding all available add-ons for purchase ',
  },
  not_applicable_collection: {
    name: 'Not Applicable Collection Id',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText: 'Collection id holding all not applicable add-ons for purchase ',
  },
  hero_collection: {
    name: 'Hero Collection Id',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText: 'Collection id holding the hero id',
  },
  external_portal_url: {
    name: 'External URL (portal/self care)',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'URL reference to the external portal/self-care to make purchases ',
  },
  prime_time: {
    name: 'Prime Time',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText: 'Prime Time Hour',
  },
  max_epg_date_backward: {
    name: 'Number of Backwards EPG Days',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText: 'Must be lower or equal then rolling buffer configuration',
    dynamicData: { required: true, defaultValue: 7 },
  },
  max_epg_date_forward: {
    name: 'Number of Forward EPG Days',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText: 'Must be lower then ingested programs allowed date',
    dynamicData: { required: true, defaultValue: 7 },
  },
  new_episode_badge_days: {
    name: 'New Episode Badge',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText:
      'Should be displayed only for Series recording cards. Indication of new recordings will be determined by calculation of the Program Air Date [startDate field].',
    dynamicData: { required: true, defaultValue: 7 },
  },
}
