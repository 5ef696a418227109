/** A Babel plugin. Jest's sandbox has no `import()`; a device's bundle, too, answers it from the modules it holds. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== 'Import') return
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${path.node.arguments[0]}))`)
    },
  },
})
