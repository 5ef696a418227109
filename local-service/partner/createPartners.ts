/*
 * Sets up the accounts that the service starts from. Both kinds get the built-in metas; the demo
 * account also gets a struct for categories, the configuration that points to it, and the demo
 * categories with their virtual assets. The struct lists the ids of the metas, so the metas have
 * to be added first.
 */
import { CATEGORY_TYPE } from '../catalogue/mediaTypes'
import { DEMO_CATEGORIES, toCategoryItem, toVirtualAsset } from '../operator/categoryTree'
import { Partner } from './Partner'

/**
 * Names both the struct and the type of the demo categories, so that the two agree.
 */
const MAIN_STRUCT_NAME = 'Category'

/** The metas that the service gives every account, with their data types. */
const BUILT_IN_METAS = {
  Name: 'MULTILINGUAL_STRING',
  Description: 'MULTILINGUAL_STRING',
  ExternalID: 'STRING',
  Status: 'BOOLEAN',
  EntryID: 'STRING',
  PlaybackStartDateTime: 'DATE',
  PlaybackEndDateTime: 'DATE',
  CatalogStartDateTime: 'DATE',
  CatalogEndDateTime: 'DATE',
  CreateDate: 'DATE',
}

const builtIn = (id: number, systemName: string) => ({
  id,
  systemName,
  multilingualName: [{ language: 'eng', value: systemName }],
  isProtected: true,
})

const addMeta = ({ metas }: Partner, systemName: string, dataType: string) => {
  // Ids count up from 1 without gaps, which holds as long as no meta is removed in between. The
  // ten built-in metas take 1 to 10.
  const id = metas.size + 1
  metas.set(id, { ...builtIn(id, systemName), dataType, tags: [] })
  return id
}

/** A new account: the built-in metas and nothing else. */
export const createEmptyPartner = () => {
  const partner = new Partner()
  for (const [systemName, dataType] of Object.entries(BUILT_IN_METAS)) addMeta(partner, systemName, dataType)
  return partner
}

/** The demo operator's account. All its categories have the main struct. */
export const createDemoPartner = () => {
  const partner = createEmptyPartner()
  const metaId = addMeta(partner, 'CategoryId', 'NUMBER')
  // Read after CategoryId was added as 11, so the list runs from 1 to 11.
  const metaIds = [...partner.metas.keys()].join(',')
  partner.structs.set(CATEGORY_TYPE, { ...builtIn(CATEGORY_TYPE, MAIN_STRUCT_NAME), metaIds })
  partner.virtualAssetInfos = [{ type: 'Category', assetStructId: CATEGORY_TYPE, metaId }]
  for (const category of DEMO_CATEGORIES) {
    partner.categories.set(category.id, toCategoryItem(category, MAIN_STRUCT_NAME))
    partner.saveAsset(toVirtualAsset(category))
  }
  return partner
}
