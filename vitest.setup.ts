import { afterAll, afterEach } from 'vitest'
import { startTestClock } from './scripts/testClock'

startTestClock()

// Files that start with `// @vitest-environment happy-dom` can render hooks. Each test unmounts what it rendered.
if (typeof document !== 'undefined') {
  const { cleanup } = await import('@testing-library/react')
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })
  afterEach(cleanup)
}

// Background loads log their failure when a file's service closes. A line written during the teardown fails the run.
afterAll(() => {
  for (const level of ['log', 'info', 'warn', 'error'] as const) console[level] = () => {}
})
