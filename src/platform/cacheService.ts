/*
 * Keeps the application's cached values in its storage under one prefix.
 */
import { CacheStorage } from '@integration'
import { localStorage } from './localStorage'

export const cacheService = new CacheStorage({ prefix: 'vordal', storage: localStorage })
