import { CacheStorage } from '../../integration/cache/CacheStorage'
import { localStorage } from './localStorage'

export const cacheService = new CacheStorage({ prefix: 'vordal', storage: localStorage })
