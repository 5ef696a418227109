/*
 * Wraps a text in a translation token, in `eng` unless told otherwise.
 */
import { RevudaTranslationToken } from '../../service-client'

export const DEFAULT_LANGUAGE = 'eng'

export const stringToTranslationToken = (value: string | undefined, language = DEFAULT_LANGUAGE) =>
  new RevudaTranslationToken({ language, value })
