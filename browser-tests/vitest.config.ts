import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['browser-tests/**/*.test.ts'],
    globalSetup: 'browser-tests/buildWeb.ts',
    // Each file drives a browser and a service of its own.
    maxWorkers: 3,
    testTimeout: 60_000,
    hookTimeout: 60_000,
  },
})
