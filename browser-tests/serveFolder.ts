import { readFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, normalize } from 'node:path'

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
}

export interface FolderServer {
  /** Without a slash at its end. */
  url: string
  close(): Promise<void>
}

/** Serves a folder on a free port of this machine, with one text replaced by another in its scripts. */
export const serveFolder = async (folder: string, text: string, replacement: string): Promise<FolderServer> => {
  const server = createServer(async (request, response) => {
    try {
      const { pathname } = new URL(request.url ?? '/', 'http://localhost')
      const path = pathname === '/' ? '/index.html' : normalize(decodeURIComponent(pathname))
      const type = extname(path)
      const content = await readFile(join(folder, path))
      response.setHeader('content-type', TYPES[type] ?? 'application/octet-stream')
      response.end(type === '.js' ? content.toString().replaceAll(text, replacement) : content)
    } catch {
      response.writeHead(404).end()
    }
  })
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(0, '127.0.0.1', resolve))

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise(resolve => {
        server.close(() => resolve())
        server.closeAllConnections()
      }),
  }
}
