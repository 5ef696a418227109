/*
 * Builds each screen's theme from the design elements on its page of the tree. Pages without a
 * design inherit the root page's, and the default theme is the last resort.
 */
import { appStore, type RootStore, type UiDesignElements } from '@integration'
import { defaultTheme, normaliseTheme, type Theme } from './Theme'

// Each call reads the tree again, because it may have been rebuilt.

/** The root page's theme when there are no design elements. */
export const convertToTheme = (design = appStore.rootStore?.uiDesignElements): Theme =>
  design ? normaliseTheme(design) : defaultTheme()

export const getRootTheme = (): Theme => convertToTheme()

const themeOf = (find: (root: RootStore) => { uiDesignElements?: UiDesignElements } | undefined): Theme => {
  const root = appStore.rootStore
  // Passing undefined triggers convertToTheme's default parameter, which is how a missing page or
  // design falls back to the root's.
  return convertToTheme(root && find(root)?.uiDesignElements)
}

export const getAuthTheme = (): Theme => {
  const root = appStore.rootStore
  // The login page's design counts only if the root has one too; otherwise the defaults apply.
  return root?.uiDesignElements ? convertToTheme(root.login.uiDesignElements) : defaultTheme()
}

export const getZapperTheme = (): Theme => themeOf(root => root.zapper)
export const getDetailsTheme = (): Theme => themeOf(root => root.assetDetailsPages.getDefault())
export const getDetailsSeriesTheme = (): Theme => themeOf(root => root.detailsStore.seriesAdditionalRail)
export const getSettingsTheme = (): Theme => themeOf(root => root.settingsPage)
export const getEPGTheme = (): Theme => themeOf(root => root.guidePage)
export const getSearchTheme = (): Theme => themeOf(root => root.search)
