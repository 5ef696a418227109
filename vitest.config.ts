import { defineConfig } from 'vitest/config'

export default defineConfig({
  resolve: {
    // As in the browser: the web half of each device/browser pair.
    extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
    tsconfigPaths: true,
  },
  test: {
    include: [
      '{src,integration,service-client,local-service,backoffice-tools,scripts,config-plugins}/**/*.test.{ts,tsx}',
    ],
    setupFiles: 'vitest.setup.ts',
    // Many tests want failures, which are logged with their stack traces.
    silent: 'passed-only',
    // These only end a test that hangs: a busy machine must not reach them.
    testTimeout: 300_000,
    hookTimeout: 300_000,
    expect: { poll: { timeout: 60_000 } },
    // Written for a bundler: its imports leave out the endings of files.
    server: { deps: { inline: [/@react-navigation/] } },
  },
})
