/** The fonts are embedded in the build (app.json), so there is nothing to load. */
export const fontsLoaded: Promise<void> = Promise.resolve()
