import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { buildCatalogue as buildDemoCatalogue } from './catalogue/buildCatalogue'
import { buildLineUp } from './catalogue/lineUp'
import type { Fault } from './server/Faults'
import { handleRequest } from './server/handleRequest'
import { send } from './server/http'
import type { LoggedRequest } from './server/RequestLog'
import { ServiceRun } from './server/ServiceRun'
import type { DemoState } from './state/DemoState'
import type { Catalogue } from './wire'

export interface LocalServiceOptions {
  /** 0 takes any free port. */
  port: number
  /** The loopback address by default. */
  host?: string
  /** The service's clock, for tests. */
  now?: () => Date
  /** The demo operator's content by default. */
  buildCatalogue?: (now: Date) => Catalogue
  /** Fills the demo operator's line-up to this many channels, for measurements. */
  channelCount?: number
}

export interface LocalService {
  /** Without a trailing slash. */
  url: string
  readonly state: DemoState
  /** Makes calls fail; returns a function that removes the fault. */
  addFault(fault: Fault): () => void
  /** Lets one session expire, or all of them. */
  expireSessions(zs?: string): void
  /** Offsets the service's clock from real time. */
  shiftClock(seconds: number): void
  /** The latest requests, oldest first, with secrets masked. */
  readonly requests: LoggedRequest[]
  /** Resets the state, the clock, the faults and the request log. */
  reset(): void
  close(): Promise<void>
}

export const startLocalService = async ({
  port,
  host = '127.0.0.1',
  now = () => new Date(),
  channelCount,
  buildCatalogue = today => buildDemoCatalogue(today, channelCount),
}: LocalServiceOptions): Promise<LocalService> => {
  // The catalogue is built on first use; a wrong count has to fail the start instead.
  buildLineUp(channelCount)
  const run = new ServiceRun(now, buildCatalogue)
  const server = createServer((request, response) => {
    handleRequest(run, request, response).catch(error => {
      // The client disconnected while sending its request.
      if (error.code === 'ECONNRESET') return
      console.error(error)
      if (response.headersSent) response.destroy()
      else send(response, { status: 500, headers: { connection: 'close' }, body: { message: String(error) } }, '')
    })
  })
  // Clients close idle connections. On a busy machine, a request could meet one that the server is just closing.
  server.keepAliveTimeout = 0

  await new Promise<void>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) =>
      reject(error.code === 'EADDRINUSE' ? new Error(`Port ${port} is taken by another program`) : error),
    )
    server.listen(port, host, resolve)
  })

  return {
    url: `http://${host.includes(':') ? `[${host}]` : host}:${(server.address() as AddressInfo).port}`,
    get state() {
      return run.state
    },
    addFault: fault => {
      const id = run.faults.add(fault)
      return () => run.faults.remove(id)
    },
    expireSessions: zs => void run.expireSessions(zs),
    shiftClock: seconds => run.shiftClock(seconds),
    get requests() {
      return run.requests.list()
    },
    reset: () => run.reset(),
    close: () =>
      new Promise((resolve, reject) => {
        server.close(error => (error ? reject(error) : resolve()))
        server.closeAllConnections()
      }),
  }
}
