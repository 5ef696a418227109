/** The same object, or two that both have each of the keys with strictly equal values. */
export const isEqualByKeys = <T extends object>(first: T, second: T, keys: readonly (keyof T)[]) =>
  first === second || keys.every(key => key in first && key in second && first[key] === second[key])
