import type { ServiceActions } from '../server/ServiceActions'

/** Every service that answers, under its wire name. */
export const services: Record<string, ServiceActions> = {}
