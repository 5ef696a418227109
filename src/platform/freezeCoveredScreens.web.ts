/** The browser has no native screens to freeze. */
export const freezeCoveredScreens = (): void => {}
