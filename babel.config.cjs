module.exports = api => {
  api.cache(true)
  return {
    presets: [['babel-preset-expo', { decorators: false }]],
    plugins: [['@babel/plugin-proposal-decorators', { version: '2023-11' }]],
    overrides: [
      {
        // The service's catalogue has 1,200 classes. Its index files load each file when one of its names is first used.
        test: file => /\/service-client\/(\w+\/)?index\.ts$/.test(file ?? ''),
        plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
      },
      {
        // The same for the 200 files of rxjs, of which the application uses a few dozen.
        test: file => /\/rxjs\/dist\/esm5?\/index\.js$/.test(file ?? ''),
        plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
      },
      {
        // And for the names of all languages, which only the player's list of tracks needs.
        test: file => /\/integration\/(index|.*\/languageNativeNameByCode)\.ts$/.test(file ?? ''),
        plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: path => path.endsWith('/LanguageMapping') }]],
      },
    ],
  }
}
