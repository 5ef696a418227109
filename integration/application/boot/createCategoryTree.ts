import { getNow } from '../../../service-client/core/serviceTime'
import type { MergedCategory } from '../../catalogue/categories/MergedCategory'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { DebugMenuStore } from '../../foundation/developerMenu/DebugMenuStore'
import { DEFAULT_PLAYABLE_CATCHUP_BUFFER, type DmsRecord } from '../../foundation/dms/toDmsRecord'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { FEATURE_ENABLER_VARIATIONS } from '../../foundation/flags/features'
import { loadImageTypes } from '../../foundation/images/imageTypes'
import { insist } from '../../foundation/loads/insist'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { getFullCategoryTree } from '../../pages/categoryTree/getCategoryTree'
import { adjustFilteredCategoryTree, getFilteredCategoryTree } from '../../pages/categoryTree/getFilteredCategoryTree'
import { RootStore } from '../../pages/tree/RootStore'
import { TopShelfStore } from '../topShelf/TopShelfStore'

/** When the category tree was last asked for, whether or not a new one came back. */
export let lastCreateCategoryTree = 0

const TEMPLATES = {
  PLAYABLE_CATCHUP_BUFFER_TIME: () => stores.dmsStore.dms?.playableCatchupBuffer || DEFAULT_PLAYABLE_CATCHUP_BUFFER,
}

export const createRootStore = (categoryTree: MergedCategory) => {
  const [filtered] = getFilteredCategoryTree({
    categoryTree: [categoryTree],
    templates: TEMPLATES,
    predefinedWSQL: featureEnabler.variation(FEATURE_ENABLER_VARIATIONS.predefinedWsql, ''),
  })
  const root = adjustFilteredCategoryTree(assertPresence(filtered))
  return { rootStore: new RootStore(root), topShelfStore: new TopShelfStore(root) }
}

/** The pages can be built without them: each rail names a ratio, too. */
const keepImageTypes = () => stores.missingLoads.keep('image types', () => insist(loadImageTypes))

/** Loads the tree and builds its stores. Gives nothing when the service still serves the tree with `heldTreeId`. */
export const createCategoryTree = async (
  dms: DmsRecord,
  _params?: Partial<ApplicationParameters>,
  heldTreeId?: number,
) => {
  const rootId = dms.e2eRootCategoryID || DebugMenuStore.rootCategoryId || dms.rootCategoryID
  const pageSize = featureEnabler.variation('pageSizeForCategoryTree', 100)
  // Without a held tree a new one is certain, so the image types need not wait for it.
  const imageTypes = heldTreeId ? undefined : keepImageTypes()
  const categoryTree = await firstValue(getFullCategoryTree(rootId, pageSize, heldTreeId))
  lastCreateCategoryTree = getNow()
  if (!categoryTree) return undefined
  await (imageTypes ?? keepImageTypes())
  return { categoryTree, ...createRootStore(categoryTree) }
}
