import { quote } from './quote'

export type TemplateValue = string | number | boolean | null | undefined

/** What gives a template's current value, by the template's name. */
export type TemplateMap = Record<string, () => TemplateValue>

// No name begins with a digit: `%27` is an escaped quotation mark.
const TEMPLATE = /%\s*([A-Za-z_]\w*)\s*%/g

/** Puts the current values in place of `%NAME%`; an unknown name gives nothing. */
export const replaceTemplate = (text: string, templates: TemplateMap) =>
  text.replace(TEMPLATE, (_, name: string) => {
    const value = Object.hasOwn(templates, name) && templates[name]?.()
    return value ? quote(String(value)) : ''
  })
