import type { Endpoints } from '../server/Endpoints'

/** Every address beside the service's envelope that answers. */
export const endpoints: Endpoints = {}
