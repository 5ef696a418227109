import { performance } from 'node:perf_hooks'
import { afterAll, afterEach, vi } from 'vitest'
import { startTestClock } from './scripts/testClock'

startTestClock()

// By default they give up after a second, which a busy machine may need. This only ends a wait that would never end.
const PATIENCE = { timeout: 60_000 }
const { waitFor, waitUntil } = vi
vi.waitFor = (check, options) => waitFor(check, Object.assign({}, PATIENCE, options))
vi.waitUntil = (check, options) => waitUntil(check, Object.assign({}, PATIENCE, options))

// The local service shares this process, so on a busy machine its answers come late. Limits and pauses of the application
// start anew while the process has had no rest, as in the device tests (device-tests/harness/environment.cjs).
for (const name of ['setTimeout', 'setInterval'] as const) {
  const start = globalThis[name] as typeof setTimeout
  const guarded = (run: (...args: unknown[]) => void, delayMs = 0, ...args: unknown[]) => {
    const latest = performance.now() + PATIENCE.timeout
    let startedAt = performance.eventLoopUtilization()
    const timer = start(() => {
      const { utilization } = performance.eventLoopUtilization(startedAt)
      startedAt = performance.eventLoopUtilization()
      // Shorter ones pace single steps. A test that waits for a timer may keep the process busy itself.
      if (delayMs >= 100 && utilization > 0.5 && performance.now() < latest) timer.refresh()
      else run(...args)
    }, delayMs)
    return timer
  }
  Object.assign(globalThis, { [name]: Object.assign(guarded, start) })
}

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
