import { config } from '../../config/config'
import { settings } from '../../config/settings'

/** Pages and the stores' own addresses. */
const KNOWN_SCHEMES = ['https', 'http', 'market', 'itms-apps', 'itms-appss']

const allowed = new Set(
  [...KNOWN_SCHEMES, config.APP_SCHEME, ...(settings.LINK_SCHEMES ?? '').split(',')]
    .map(scheme => scheme.trim().toLowerCase())
    .filter(Boolean),
)

/**
 * Links come from the service and from other applications. An address with any other scheme could run a script,
 * read a file or start whatever is installed.
 */
export const isAllowedLink = (url: string): boolean => {
  const [, scheme] = /^([a-z][a-z\d+.-]*):/i.exec(url) ?? []
  return scheme !== undefined && allowed.has(scheme.toLowerCase())
}
