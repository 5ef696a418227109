import { isAndExpression } from './isAndExpression'

/** The base with one more condition. Whatever the base is, the clause restricts it. */
export const addWsql = (base: string | null | undefined, clause: string) => {
  if (!base) return clause
  return isAndExpression(base) ? `${base.slice(0, -1)} ${clause})` : `(and ${base} ${clause})`
}
