/** A Babel plugin. Jest's sandbox has no `import()`; a device's bundle, too, answers it from the modules it holds. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== 'Import') return
      // As in Metro, a CommonJS module is its own default export.
      path.replaceWith(template.expression.ast`Promise.resolve()
        .then(() => require(${path.node.arguments[0]}))
        .then(loaded => (loaded.__esModule ? loaded : { ...loaded, default: loaded }))`)
    },
  },
})
