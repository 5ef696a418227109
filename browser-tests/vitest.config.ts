import { defineConfig } from 'vitest/config'

export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    include: ['browser-tests/**/*.test.ts'],
    globalSetup: 'browser-tests/buildWeb.ts',
    setupFiles: 'browser-tests/setup.ts',
    // Each file has its own browser and service; within a file, concurrent tests each have their own window.
    maxWorkers: '60%',
    // A worker's files share its modules, and so the pictures that the service has drawn.
    isolate: false,
    maxConcurrency: 3,
    // These only end a test that hangs: a busy machine must not reach them.
    testTimeout: 300_000,
    hookTimeout: 300_000,
    expect: { poll: { timeout: 60_000 } },
  },
})
