import { once } from 'node:events'
import { existsSync } from 'node:fs'
import { createServer } from 'node:net'
import { networkInterfaces } from 'node:os'
import { createInterface } from 'node:readline'
import { setTimeout as wait } from 'node:timers/promises'
import { parseArgs } from 'node:util'
import { DEMO_BOX_MAC } from '../local-service/state/demoBox'
import { endTogether, onExit, ROOT, startChild } from './children'
import { Problem } from './Problem'

const DEMO_PARTNER_ID = '3001'
const POLL_MS = 50
/** Expo's banner and hints, and stack frames inside node_modules. */
const NOISE = /^(Waiting on|Logs for your project|Skipping|Starting)|Download the React DevTools|^\s+at .*node_modules/
const USAGE = 'Usage: npm start -- [--port 4000] [--service-port 4100] [--network]'

const toPort = (text: string) => {
  const port = Number(text)
  if (!Number.isInteger(port) || port < 1 || port > 65_535) throw new Problem(`"${text}" is no port. ${USAGE}`)
  return port
}

const readOptions = (args: string[]) => {
  try {
    const { values } = parseArgs({
      args,
      options: {
        port: { type: 'string', default: process.env.PORT || '4000' },
        'service-port': { type: 'string', default: process.env.SERVICE_PORT || '4100' },
        network: { type: 'boolean', default: false },
      },
    })
    return { port: toPort(values.port), servicePort: toPort(values['service-port']), network: values.network }
  } catch (error) {
    throw error instanceof Problem ? error : new Problem(`${(error as Error).message.split('.')[0]}. ${USAGE}`)
  }
}

/** Both addresses are tried: a program can hold the loopback address alone and would then answer in our place. */
const requireFreePort = async (port: number, option: string) => {
  for (const host of ['127.0.0.1', undefined]) {
    const server = createServer()
    try {
      server.listen({ port, host })
      await once(server, 'listening')
    } catch (error) {
      const reason = (error as NodeJS.ErrnoException).code === 'EADDRINUSE' ? 'is taken' : "can't be used"
      throw new Problem(`Port ${port} ${reason}. Choose another one: npm start -- ${option} ${port + 1}`)
    }
    server.close()
    await once(server, 'close')
  }
}

/** Where other devices on the same network find this computer. */
const findNetworkAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(address => address?.family === 'IPv4' && !address.internal)?.address

/** Loads the same files as Expo, highest priority first: a variable that is already set is kept. */
const readSettings = () => {
  for (const name of ['.env.development.local', '.env.local', '.env.development', '.env']) {
    if (existsSync(ROOT + name)) process.loadEnvFile(ROOT + name)
  }
}

/** Starts the development server, and resolves with the page's HTML once it answers. */
const startApplication = async (port: number, network: boolean, env: Record<string, string>) => {
  const args = ['start', network ? '--lan' : '--localhost', '--port', String(port)]
  const child = startChild({ program: 'expo', args, env }, 'pipe')
  const early: string[] = []
  let page: string | undefined
  for (const stream of [child.stdout, child.stderr]) {
    if (!stream) continue
    createInterface({ input: stream }).on('line', line => {
      if (!page) early.push(line)
      else if (line && !NOISE.test(line)) console.log(line)
    })
  }
  onExit(child, code => {
    if (!page) console.error(early.join('\n'))
    console.error(`The application's development server ended by itself (code ${code}).`)
    process.exit(1)
  })

  const address = `http://localhost:${port}/`
  while (!page) {
    page = await fetch(address)
      .then(answer => (answer.ok ? answer.text() : undefined))
      .catch(() => undefined)
    if (!page) await wait(POLL_MS)
  }
  return { address, page }
}

/** Asks for the page's scripts, so that they are built by the time somebody opens it. */
const buildAhead = async (address: string, page: string) => {
  for (const [, path = ''] of page.matchAll(/<script src="([^"]+)"/g)) {
    await fetch(new URL(path.replaceAll('&amp;', '&'), address)).then(answer => answer.arrayBuffer())
  }
}

export const run = async (args: string[]) => {
  const { port, servicePort, network } = readOptions(args)
  readSettings()
  const account = process.env.EXPO_PUBLIC_ENDPOINT
  await requireFreePort(port, '--port')
  if (!account) await requireFreePort(servicePort, '--service-port')
  endTogether(0)

  const endpoint = account || `http://127.0.0.1:${servicePort}`
  const application = startApplication(port, network, {
    EXPO_PUBLIC_ENDPOINT: endpoint,
    ...(!account && { EXPO_PUBLIC_PARTNER_ID: DEMO_PARTNER_ID }),
  })
  if (!account) {
    const { startLocalService } = await import('../local-service/startLocalService')
    await startLocalService({ port: servicePort, host: network ? '0.0.0.0' : undefined })
  }
  const { address, page } = await application
  const ownAddress = network && findNetworkAddress()

  console.log(`
${account ? '' : `  Demo box     ${address}?launcher=1&mac=${DEMO_BOX_MAC}   (signs in by itself)\n\n`}  Television   ${address}
  Tablet       ${address}?device=tablet
  Phone        ${address}?device=phone${ownAddress ? `\n  Real phone   http://${ownAddress}:${port}/?device=phone` : ''}

  Service      ${endpoint}${account ? '' : ' (local, with a demo catalogue)'}

  Ctrl+C ends all of it.
`)
  await buildAhead(address, page).catch(() => {})
}
