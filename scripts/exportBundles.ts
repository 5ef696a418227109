import type { Command } from './children'

/** Stands in a tested bundle for the service's address, which is only known once the service has started. */
export const SERVICE_PLACEHOLDER = 'http://service.invalid'

/**
 * Builds release bundles for the demo operator, whatever account the engineer's own settings name. They are test builds:
 * the tests reach the stores as `lumo`, and choose flags in the address.
 */
export const exportBundles = (platforms: ('android' | 'ios' | 'web')[], folder: string): Command => ({
  program: 'expo',
  args: ['export', ...platforms.flatMap(platform => ['--platform', platform]), '--output-dir', folder],
  env: {
    EXPO_NO_DOTENV: '1',
    EXPO_PUBLIC_ENDPOINT: SERVICE_PLACEHOLDER,
    EXPO_PUBLIC_PARTNER_ID: '3001',
    EXPO_PUBLIC_IS_PRODUCTION: 'false',
  },
})
