export type TranslationParams = Record<string, string | number | null | undefined>

let translations: Record<string, string> = {}

export const getTranslations = () => translations
export const setTranslations = (next: Record<string, string>) => {
  translations = next
}

const t = (key: string, params: TranslationParams = {}): string | undefined => {
  let text = getTranslations()[key]
  if (!text) return text
  for (const [name, value] of Object.entries(params)) text = text.replaceAll(`{${name}}`, () => String(value ?? ''))
  return text
}

export const i18n = { t }
