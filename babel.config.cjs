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
    ],
  }
}
