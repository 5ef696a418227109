import {
  CATEGORY_ID_SYSTEM_NAME,
  META_ENUMERATION_TYPE,
  METADATA_FEATURE_NAME,
  QEL_FEATURE_NAME,
  READ_ONLY_FEATURE_NAME,
} from '../../integration'
import { RevudaMetaDataType } from '../../service-client'
import type { MetaTable } from './MetaDefinition'

/** The link from a virtual asset to its category. */
export const CATEGORY_ID: MetaTable = {
  [CATEGORY_ID_SYSTEM_NAME]: {
    name: "Category ID (don't use it)",
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME, READ_ONLY_FEATURE_NAME, METADATA_FEATURE_NAME],
    helpText: 'For internal use only!!!',
    isProtected: true,
  },
}

/** What kind of node a category is. */
export const BASE_QEL_METAS: MetaTable = {
  UIDA_structure_type: {
    name: 'UIDA Structure Type',
    dataType: RevudaMetaDataType.string,
    multipleValue: true,
    features: [QEL_FEATURE_NAME, META_ENUMERATION_TYPE],
    helpText: 'The type of UI. Num.',
    tags: ['aside', 'root', 'page', 'widget', 'menu', 'subpage'],
  },
  UIDA_presentation_type: {
    name: 'UIDA Presentation Type',
    dataType: RevudaMetaDataType.string,
    multipleValue: true,
    features: [QEL_FEATURE_NAME, META_ENUMERATION_TYPE],
    helpText: 'The actual UI definition of certain presentations.',
    tags: [
      'container',
      'menu',
      'hero',
      'cw',
      'collection',
      'footer',
      'apps',
      'zapper',
      'folder',
      'login',
      'settings',
      'subscription',
      'blocked_channels',
      'parental_control',
      'asset_details_page',
      'epg',
      'applications',
      'language',
      'favorites',
      'devices',
      'link_list',
      'transaction_history',
      'npvr',
      'preferred_video_quality',
      'series_catch_up',
      'grid',
      'menu_item',
      'menu_sub',
      'tvod',
      'suggested',
      'channel_api',
      'search',
      'series_recordings',
      'player',
    ],
  },
}
