import type { DemoState } from './state/DemoState'

export interface LocalServiceOptions {
  /** 0 takes any free port. */
  port: number
  /** The loopback address unless told otherwise. */
  host?: string
  /** The time that the service lives in, for tests. */
  now?: () => Date
}

export interface LocalService {
  /** Without a slash at its end. */
  url: string
  readonly state: DemoState
  close(): Promise<void>
}

export const startLocalService = async (_options: LocalServiceOptions): Promise<LocalService> => {
  throw new Error('The local service is being built')
}
