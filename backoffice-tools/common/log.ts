/*
 * Writes errors and warnings to the console, passing each value through `maskSecrets` first.
 */
import { maskSecrets } from '../../integration'

export const logError = (...values: unknown[]) => console.error(...values.map(value => maskSecrets(value)))

export const logWarning = (...values: unknown[]) => console.warn(...values.map(value => maskSecrets(value)))
