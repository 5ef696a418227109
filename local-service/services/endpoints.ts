import type { Endpoints } from '../server/Endpoints'
import { sideServices } from './sideServices'
import { staticFiles } from './staticFiles'

/** Every address beside the service's envelope that answers. */
export const endpoints: Endpoints = { ...staticFiles, ...sideServices }
