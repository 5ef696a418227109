/** Up to version 11, Android knows Norwegian as "nb" only, and answers in English for "no". */
export const toIntlLocale = (locale: string): string => locale.replace(/^no(?=-|$)/i, 'nb')
