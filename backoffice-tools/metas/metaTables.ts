import { BASE_QEL_METAS, CATEGORY_ID } from './baseMetas'
import { CONTENT_QEL_METAS } from './contentMetas'
import type { MetaTable } from './MetaDefinition'
import { STYLING_QEL_METAS } from './stylingMetas'
import { WIDGET_QEL_METAS } from './widgetMetas'

export { BASE_QEL_METAS, CATEGORY_ID, CONTENT_QEL_METAS, STYLING_QEL_METAS, WIDGET_QEL_METAS }

/** Every meta that the tools know. An import copies no others. */
export const ALL_QEL_METAS: MetaTable = {
  ...CATEGORY_ID,
  ...BASE_QEL_METAS,
  ...STYLING_QEL_METAS,
  ...CONTENT_QEL_METAS,
  ...WIDGET_QEL_METAS,
}
