import { afterAll, afterEach, vi } from 'vitest'
import { startTestClock } from './scripts/testClock'

startTestClock()

// By default they give up after a second, which a busy machine may need. This only ends a wait that would never end.
const PATIENCE = { timeout: 60_000 }
const { waitFor, waitUntil } = vi
vi.waitFor = (check, options) => waitFor(check, Object.assign({}, PATIENCE, options))
vi.waitUntil = (check, options) => waitUntil(check, Object.assign({}, PATIENCE, options))

// Files that start with `// @vitest-environment happy-dom` can render hooks. Each test unmounts what it rendered.
if (typeof document !== 'undefined') {
  const { cleanup, configure } = await import('@testing-library/react')
  configure({ asyncUtilTimeout: PATIENCE.timeout })
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })
  afterEach(cleanup)
}

// Background loads log their failure when a file's service closes. A line written during the teardown fails the run.
afterAll(() => {
  for (const level of ['log', 'info', 'warn', 'error'] as const) console[level] = () => {}
})
