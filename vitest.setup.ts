import { afterEach } from 'vitest'

// Files that start with `// @vitest-environment happy-dom` can render hooks. Each test unmounts what it rendered.
if (typeof document !== 'undefined') {
  const { cleanup } = await import('@testing-library/react')
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })
  afterEach(cleanup)
}
