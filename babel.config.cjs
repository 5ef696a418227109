const { join, sep } = require('node:path')

/** ES modules are strict, and the preset drops that: on devices a write to a frozen object would fail without a word. */
const keepStrict = ({ types }) => ({
  visitor: {
    Program({ node }) {
      const isStrict = node.directives.some(({ value }) => value.value === 'use strict')
      const isModule = node.body.some(statement => /^(Import|Export)/.test(statement.type))
      if (isModule && !isStrict) node.directives.unshift(types.directive(types.directiveLiteral('use strict')))
    },
  },
})

module.exports = api => {
  api.cache(true)
  return {
    presets: [['babel-preset-expo', { decorators: false }]],
    plugins: [keepStrict, ['@babel/plugin-proposal-decorators', { version: '2023-11' }]],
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
