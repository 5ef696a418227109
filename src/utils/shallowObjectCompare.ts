type Comparable = object | null | undefined

/** Whether both have the same fields with identical values, or both are absent. */
export const shallowObjectCompare = (a: Comparable, b: Comparable): boolean => {
  if (!a || !b) return !a && !b
  const fields = Object.entries(a)
  return (
    fields.length === Object.keys(b).length &&
    fields.every(([name, value]) => Object.hasOwn(b, name) && value === (b as Record<string, unknown>)[name])
  )
}
