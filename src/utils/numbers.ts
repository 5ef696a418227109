export const clamp = (value: number, min: number, max: number): number => (value < min ? min : Math.min(value, max))

/** A sort comparator for numbers and numeric strings. */
export const compareNumbers = (a: number | string, b: number | string): number => Number(a) - Number(b)

/** "7" as "07", as channel numbers are shown. */
export const ensureTwoDigits = (text: string): string => (text.length === 1 ? `0${text}` : text)

/** 0, 1, … `length` − 1. */
export const range = (length: number): number[] => Array.from({ length }, (_, index) => index)
