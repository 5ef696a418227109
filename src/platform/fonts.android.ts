/** The build holds the fonts under their names (app.json): nothing is loaded, and nobody waits. */
export const fontsLoaded: Promise<void> = Promise.resolve()
