import { META_WSQL } from '../../foundation/constants/metadata'
import type { PlainMetas } from '../../foundation/metadata/plainMetadata'
import { isAndExpression } from '../../foundation/wsql/isAndExpression'
import { replaceTemplate, type TemplateMap } from '../../foundation/wsql/replaceTemplate'

export const ENTITLED_ONLY = "entitled_assets='entitledSubscriptions'"

/**
 * The filter for a node's assets: the clauses of its ancestors, outermost first, then its own.
 * Either empty or one `(and …)`.
 */
export const calculateAggregatedWSQL = (metas: PlainMetas, base?: string, templates?: TemplateMap) => {
  const clauses = [
    base && isAndExpression(base) ? base.slice('(and '.length, -1) : base,
    metas.enable_filter_by_entitlement && ENTITLED_ONLY,
    ...META_WSQL.map(name => metas[name] && String(metas[name]).replace(/\s{2,}/g, ' ')),
    metas.hide_adult_assets && metas.hide_adult_assets_wSQL,
    metas.hide_parental_assets && metas.hide_parental_assets_wSQL,
  ].filter(Boolean)
  // The clauses of some operators begin with an "and" of their own.
  const expression = clauses.length ? `(and ${clauses.join(' ')})`.replace(/^\(and and /, '(and ') : ''
  return templates ? replaceTemplate(expression, templates) : expression
}
