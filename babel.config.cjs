const { join, sep } = require('node:path')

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
        // And for the whole integration layer, half of which no first screen needs. An import for its effects alone
        // must be a bare one, such as `import './tagAddresses'`.
        test: file => file?.startsWith(join(__dirname, 'integration', sep)) ?? false,
        plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: path => path !== 'mobx' }]],
      },
    ],
  }
}
