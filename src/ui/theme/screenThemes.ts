import { type DesignedPage, type DesignedRoot, getDesignedRoot } from './designedPages'
import { defaultTheme, normaliseTheme, type Theme } from './Theme'

// Each reads the tree anew: it can have been rebuilt since the last call.

/** The root page's theme when there are no design elements. */
export const convertToTheme = (design = getDesignedRoot()?.uiDesignElements): Theme =>
  design ? normaliseTheme(design) : defaultTheme()

export const getRootTheme = (): Theme => convertToTheme()

const themeOf = (find: (root: DesignedRoot) => DesignedPage | undefined): Theme => {
  const root = getDesignedRoot()
  return convertToTheme(root && find(root)?.uiDesignElements)
}

const childOf = (root: DesignedRoot, subtype: string): DesignedPage | undefined =>
  root.children.find(child => child.subtype === subtype)

export const getAuthTheme = (): Theme => {
  const root = getDesignedRoot()
  return root?.uiDesignElements ? convertToTheme(root.login.uiDesignElements) : defaultTheme()
}

export const getZapperTheme = (): Theme => themeOf(root => root.zapper)
export const getDetailsTheme = (): Theme => themeOf(root => root.assetDetailsPages.getDefault())
export const getDetailsSeriesTheme = (): Theme => themeOf(root => root.detailsStore.seriesAdditionalRail)
export const getSettingsTheme = (): Theme => themeOf(root => childOf(root, 'settings'))
export const getEPGTheme = (): Theme => themeOf(root => childOf(root, 'epg'))
export const getSearchTheme = (): Theme => themeOf(root => root.search)
