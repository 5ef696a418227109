import { spawn } from 'node:child_process'
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { createServer } from 'node:net'
import { createInterface } from 'node:readline'
import { text } from 'node:stream/consumers'
import { expect, it } from 'vitest'

const startOn = (port: number, servicePort: number) =>
  spawn('npm', ['start', '--', '--port', String(port), '--service-port', String(servicePort)], {
    stdio: ['ignore', 'pipe', 'pipe'],
  })

const holdPort = async () => {
  const server = createServer().listen(0, '127.0.0.1')
  await once(server, 'listening')
  return server
}

const portOf = (server: Awaited<ReturnType<typeof holdPort>>) => (server.address() as AddressInfo).port

const answers = (port: number) =>
  fetch(`http://localhost:${port}/`).then(
    () => true,
    () => false,
  )

it('starts the application and its service, and leaves nothing behind when it is killed', async () => {
  const servers = [await holdPort(), await holdPort()]
  const [port = 0, servicePort = 0] = servers.map(portOf)
  for (const server of servers) server.close()

  const npm = startOn(port, servicePort)
  let output = ''
  for await (const line of createInterface(npm.stdout)) {
    output += line
    if (line.includes('?device=phone')) break
  }
  expect(output).toContain(`http://localhost:${port}/?device=phone`)
  expect(/http:\S+/.exec(output)?.[0]).toBe(`http://localhost:${port}/?launcher=1&mac=02:00:5E:10:00:01`)
  expect(await Promise.all([port, servicePort].map(answers))).toEqual([true, true])

  npm.kill('SIGKILL')
  await expect.poll(() => Promise.all([port, servicePort].map(answers))).toEqual([false, false])
})

it('names a port that is taken, and how to choose another', async () => {
  const server = await holdPort()
  const port = portOf(server)
  const npm = startOn(port, port + 1)
  const [message, [code]] = await Promise.all([text(npm.stderr), once(npm, 'close')])
  expect(message).toContain(`Port ${port} is taken. Choose another one: npm start -- --port ${port + 1}\n`)
  expect(message).not.toMatch(/^\s+at /m)
  expect(code).not.toBe(0)
  server.close()
})
