import { getNow } from '../../../service-client/core/serviceTime'
import type { MergedCategory } from '../../catalogue/categories/MergedCategory'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { DebugMenuStore } from '../../foundation/developerMenu/DebugMenuStore'
import { DEFAULT_PLAYABLE_CATCHUP_BUFFER, type DmsRecord } from '../../foundation/dms/toDmsRecord'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { codeOf } from '../../foundation/errors/codeOf'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { loadImageTypes } from '../../foundation/images/imageTypes'
import { insist } from '../../foundation/loads/insist'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { maskSecrets } from '../../foundation/privacy/mask'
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
    predefinedWSQL: featureEnabler.variation('predefined_wsql'),
  })
  const root = adjustFilteredCategoryTree(assertPresence(filtered))
  return { rootStore: new RootStore(root), topShelfStore: new TopShelfStore(root) }
}

/** The pages can be built without them: each rail names a ratio, too. */
const keepImageTypes = () => stores.missingLoads.keep('image types', () => insist(loadImageTypes))

const loadTree = async (rootId: number | undefined, heldTreeId?: number) => {
  const pageSize = featureEnabler.variation('pageSizeForCategoryTree')
  // Without a held tree a new one is certain, so the image types need not wait for it.
  const imageTypes = heldTreeId ? undefined : keepImageTypes()
  const categoryTree = await firstValue(getFullCategoryTree(rootId, pageSize, heldTreeId))
  lastCreateCategoryTree = getNow()
  if (!categoryTree) return undefined
  await (imageTypes ?? keepImageTypes())
  return { categoryTree, ...createRootStore(categoryTree) }
}

/** Loads the tree and builds its stores. Gives nothing when the service still serves the tree with `heldTreeId`. */
export const createCategoryTree = async (
  dms: DmsRecord,
  _params?: Partial<ApplicationParameters>,
  heldTreeId?: number,
) => {
  const draftId = dms.e2eRootCategoryID ? undefined : DebugMenuStore.rootCategoryId
  if (!draftId) return loadTree(dms.e2eRootCategoryID || dms.rootCategoryID, heldTreeId)
  try {
    return await loadTree(draftId, heldTreeId)
  } catch (error) {
    if (codeOf(error)?.startsWith('client::')) throw error
    // Mistyped, or deleted since: with it no start would ever succeed again.
    console.warn(`The draft tree ${draftId} can't be used`, maskSecrets(error))
    DebugMenuStore.customRootID = 0
    DebugMenuStore.setRootCategoryId(0)
    return loadTree(dms.rootCategoryID, heldTreeId)
  }
}
