import { getSettingsStore } from '@/parental/parentalStores'
import { getSettingsTheme } from '@/ui/theme/screenThemes'
import { normaliseTheme, type Theme } from '@/ui/theme/Theme'

/** A section without a design of its own has the settings page's. */
export const getProfileSectionTheme = (subtype?: string): Theme => {
  const design = getSettingsStore()?.subpages.find(page => page.subtype === subtype)?.uiDesignElements
  return design ? normaliseTheme(design) : getSettingsTheme()
}
